/**
 * What is joined on a board: "01-12" is a line between two cards, "00-11-22" one through all three rows, in their
 * order. A card's key is the sign of its row and its own: cards that belong together have the same second sign.
 */
export type Lines = readonly string[];

export const keysIn = (line: string): string[] => (line ? line.split('-') : []);
export const isSameRow = (a: string, b: string): boolean => a[0] === b[0];
export const isRight = (line: string): boolean => keysIn(line).every((key) => key[1] === line[1]);

export const lineOf = (lines: Lines, key: string): string => lines.find((line) => line.includes(key)) ?? '';

/** The card to which a line leads directly from this one, in a row where the stroke hasn't been. */
function neighbour(lines: Lines, key: string, stroke: readonly string[]): string | undefined {
  const keys = keysIn(lineOf(lines, key));
  // Through three rows, both outer cards hang on the middle one.
  const direct = keys.length === 3 && key !== keys[1] ? [keys[1]] : keys;
  return direct.find((other) => !stroke.some((each) => isSameRow(each, other)));
}

/** A line without some of its cards. The two outer ones don't hold together without the middle one. */
function without(line: string, taken: readonly string[]): string {
  const keys = keysIn(line);
  const left = keys.filter((key) => !taken.includes(key));
  if (left.length === keys.length) return line;
  return left.length === 2 && left.includes(keys[1]) ? left.join('-') : '';
}

/**
 * The lines once a stroke has led from card to card. It goes on with the line on which it begins or ends, and takes
 * its cards from all others.
 */
export function joined(lines: Lines, stroke: readonly string[]): Lines {
  const further = neighbour(lines, stroke[0], stroke) ?? neighbour(lines, stroke[1], stroke);
  const keys = further ? [...stroke, further] : stroke;
  const line = (keys.length === 3 ? [...keys].sort() : keys).join('-');
  return [...lines.map((each) => without(each, keys)).filter(Boolean), line];
}

/** The lines without a card. */
export const loosened = (lines: Lines, key: string): Lines =>
  lines.map((line) => without(line, [key])).filter(Boolean);
