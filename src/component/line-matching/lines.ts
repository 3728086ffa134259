/**
 * What is joined: "01" is a chosen card, "01-12" a line between two, "00-11-22" one through all three rows, in their
 * order. A card's key is the sign of its row and its own: cards that belong together have the same second sign.
 */
export interface Joined {
  lines: readonly string[];
  /** The one to which a finger or the next tap may still add a card. */
  current: string;
}

export const keysIn = (line: string): string[] => (line ? line.split('-') : []);
export const isRight = (line: string): boolean => keysIn(line).every((key) => key[1] === line[1]);

/** Of three rows; of two sides there is none between. */
const isMiddle = (key: string): boolean => key[0] === '1';
const isPassed = (line: string, key: string): boolean => keysIn(line).some((each) => each[0] === key[0]);
const areNeighbours = (a: string, b: string): boolean =>
  ['01', '10', '12', '21', 'so', 'os'].includes(a[0] + b[0]);
/** Only a card at the end completes a line by itself. */
const isCompletedBy = (line: string, key: string): boolean =>
  keysIn(line).length === 2 && !isMiddle(key) && !isPassed(line, key);

/** The pair with a card that another one completes. */
const pairAt = (lines: readonly string[], reached: string, key: string): string =>
  lines.find((line) => line.includes(reached) && isCompletedBy(line, key)) ?? '';

/** Whether a finger may lead the current line on: to the next row, to a whole pair, and last to any row that is left. */
export const mayGoOn = ({ lines, current }: Joined, from: string, key: string): boolean =>
  !isPassed(current, key) &&
  (keysIn(current).length === 2 || areNeighbours(from, key) || pairAt(lines, key, from) !== '');

const replaced = (lines: readonly string[], line: string, by: string): string[] =>
  lines.map((each) => (each === line ? by : each));
/** A line through three rows is told from the first one on. */
const inOrder = (line: string): string => (keysIn(line).length === 3 ? keysIn(line).sort().join('-') : line);

/** The card leaves the line that it was in. Of three, two stay joined if they are neighbours. */
function begun(lines: readonly string[], key: string): Joined {
  const old = lines.find((line) => line.includes(key)) ?? '';
  const others = keysIn(old).filter((each) => each !== key);
  const isGone = others.length === 1 || isMiddle(key);
  if (old && isGone) return { lines: replaced(lines, old, key), current: key };
  return { lines: [...replaced(lines, old, others.join('-')), key], current: key };
}

/** The current line goes on to a card. Other lines that one of its cards was in are gone. */
function led({ lines, current }: Joined, key: string): Joined {
  const longer = `${current}-${key}`;
  const left = lines.filter(
    (line) => line === current || !keysIn(longer).some((each) => line.includes(each)),
  );
  return { lines: replaced(left, current, inOrder(longer)), current: longer };
}

/** A touched card completes the latest line that it fits, is joined to the one that was chosen before, or begins a line. */
export function tapped({ lines, current }: Joined, key: string): Joined {
  const left = lines.filter((line) => keysIn(line).length > 1 || areNeighbours(line, key));
  const isNext = keysIn(current).length === 1 && areNeighbours(current, key);
  const [latest = '', ...earlier] = [...left].reverse();
  const open = [latest, ...(isNext ? [] : earlier)].find((line) => isCompletedBy(line, key));
  if (open) return { lines: replaced(left, open, inOrder(`${open}-${key}`)), current: '' };
  return isNext ? led({ lines: left, current }, key) : begun(left, key);
}

/**
 * Whoever leads a finger away from a card draws, and goes on with what the touch has joined. But a pair is only completed
 * where the finger leads: the line to the latest one begins anew, and takes in the pair that it reaches.
 */
export function drawn(before: Joined, [first, ...next]: readonly string[]): Joined {
  const touched = tapped(before, first);
  const whole = before.lines.filter((line) => keysIn(line).length > 1);
  const start = touched.current ? touched : begun(whole, first);
  const line = next.reduce(led, start);
  const pair = start.current === first && next.length === 1 ? pairAt(start.lines, next[0], first) : '';
  const others = keysIn(pair).filter((key) => key !== next[0]);
  // The finger may still lead on, to another card than the pair's own.
  return { ...others.reduce(led, line), current: line.current };
}
