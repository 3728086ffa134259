import { type Posture, passengerData, SIDE } from './passengers';

/** Where a passenger stands: the corner of its posture, from the upper left of the carriage. */
export interface Stand {
  posture: number;
  row: number;
  column: number;
}

/** A posture as bits, with the column of its first filled cell. */
interface Pattern {
  posture: number;
  bits: readonly number[];
  width: number;
  first: number;
  cells: number;
}

const patternOf = (posture: Posture, index: number): Pattern => ({
  posture: index,
  bits: posture.map((row) => row.reduce((bits, filled, column) => bits | (filled << column), 0)),
  width: posture[0].length,
  first: posture[0].indexOf(1),
  cells: posture.flat().filter(Boolean).length,
});

/** Each type's postures, those that take less room first. */
const patterns = new Map(
  Object.entries(passengerData).map(([type, postures]) => [
    Number(type),
    postures.map(patternOf).sort((a, b) => a.cells - b.cells),
  ]),
);

/** Steps after which a crowd counts as too many. */
const MOST_STEPS = 20_000;

/** A place for each of some passengers in one carriage, or null when none is found. */
export function packed(types: readonly number[]): Stand[] | null {
  const rows = new Array<number>(SIDE).fill(0);
  const stands: Stand[] = [];
  const waiting = new Map<number, number[]>();
  for (const [index, type] of types.entries()) waiting.set(type, [...(waiting.get(type) ?? []), index]);
  const least = (type: number) => patterns.get(type)![0].cells;
  let steps = 0;

  /** Fills the cells from here on, from left to right and down; `spare` of them may stay empty. */
  const fill = (cell: number, left: number, spare: number): boolean => {
    if (left === 0) return true;
    if (spare < 0 || ++steps > MOST_STEPS) return false;
    const [row, column] = [Math.floor(cell / SIDE), cell % SIDE];
    if (row === SIDE) return false;
    if (rows[row] & (1 << column)) return fill(cell + 1, left, spare);
    for (const [type, indices] of waiting) {
      if (indices.length === 0) continue;
      for (const { posture, bits, width, first, cells } of patterns.get(type)!) {
        const from = column - first;
        if (from < 0 || from + width > SIDE || row + bits.length > SIDE) continue;
        if (bits.some((line, down) => rows[row + down] & (line << from))) continue;
        for (const [down, line] of bits.entries()) rows[row + down] |= line << from;
        const index = indices.pop()!;
        stands[index] = { posture, row, column: from };
        if (fill(cell + 1, left - 1, spare - cells + least(type))) return true;
        indices.push(index);
        for (const [down, line] of bits.entries()) rows[row + down] &= ~(line << from);
      }
    }
    return fill(cell + 1, left, spare - 1);
  };

  const needed = types.reduce((sum, type) => sum + least(type), 0);
  return fill(0, types.length, SIDE * SIDE - needed) ? stands : null;
}

/** A place for everybody in a queue, carriage by carriage, or null when none is found. */
export function boarding(queue: readonly number[], carriages: number): Stand[][] | null {
  if (queue.length === 0) return Array.from({ length: carriages }, () => []);
  if (carriages === 0) return null;
  const share = Math.ceil(queue.length / carriages);
  for (const count of [share, share + 1, share - 1, share + 2, share - 2]) {
    const stands = packed(queue.slice(0, count));
    const others = stands && boarding(queue.slice(count), carriages - 1);
    if (others) return [stands, ...others];
  }
  return null;
}
