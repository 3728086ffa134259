/** The game's own name, letter by letter. The page draws it too, before the game is there. */
export const NAME = 'Quarzel3';
export const SIZE = 118;
/** Its letters shrink until they take no more than this. */
export const WIDTH = 590;
/** How far the letters stand above their own shade. */
export const DEPTH = 11;
/** Each letter's height above the line, and its lean. */
export const DANCE = [
  [0, 7],
  [10, -4],
  [-2, 5],
  [8, -6],
  [-4, 4],
  [6, -5],
  [-2, 3],
  [12, -9],
] as const;

/** What a letter of some width takes: the number stands apart. */
export const roomOf = (letter: string, width: number): number => width + (letter === '3' ? 40 : 8);
