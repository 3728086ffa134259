import { Language } from '../language';

/** A text in the player's language, its "%d" and "%s" filled with values. */
export const formatted = (text: string, ...values: unknown[]): string => Language.formatStr(text, ...values);
