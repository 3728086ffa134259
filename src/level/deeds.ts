import { drag, type Move } from '../engine';
import { folders } from './rooms';

/** What was taken last stays where it was let go, or is home again. */
export type Outcome = 'won' | 'not won' | 'crossed' | 'no cross' | 'lost' | 'stays' | 'home';
export type Outcomes = Outcome | `${Outcome}, ${Outcome}` | `${Outcome}, ${Outcome}, ${Outcome}`;

/** What somebody does in a level, in words: the moves, and then what comes of them. Each is done in a fresh level. */
export interface Deeds {
  readonly [deed: string]: readonly [...moves: Move[], outcomes: Outcomes];
}

/** Takes a thing and lets it go that far from where it stood. */
export const shift = (thing: string, x: number, y = 0): Move => drag(thing, { on: thing, x, y });

// Only the tests ask for them: no build has any.
const files = import.meta.glob<{ default: Deeds | ((id: string) => Deeds | undefined) }>('./*/deeds.ts');

export async function deedsOf(id: string): Promise<Deeds> {
  const file = files[`./${folders.get(id)}/deeds.ts`];
  if (!file) return {};
  const { default: deeds } = await file();
  return typeof deeds === 'function' ? (deeds(id) ?? {}) : deeds;
}
