import type { Answer } from './rooms';

/** Where the answers lie: whoever only plays needs no list of them. */
export const answers = import.meta.glob<{ default: Answer | ((id: string) => Answer) }>('./*/answer.ts');
