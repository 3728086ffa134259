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

const patternFrom = (posture: Posture, index: number): Pattern => ({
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
    postures.map(patternFrom).sort((a, b) => a.cells - b.cells),
  ]),
);

/** Steps after which a crowd counts as too many. */
const MOST_STEPS = 20_000;

/** Somebody on board: he may move over, but doesn't turn any more. */
export interface Seated extends Stand {
  type: number;
}

/** The postures among which somebody can choose. */
type Choice = readonly Pattern[];

const patternOf = ({ type, posture }: Seated): Pattern =>
  patterns.get(type)!.find((pattern) => pattern.posture === posture)!;

/** What somebody on board covers, row by row, as bits. */
function coveredBy(seated: Seated): number[] {
  const rows = new Array<number>(SIDE).fill(0);
  for (const [down, line] of patternOf(seated).bits.entries())
    rows[seated.row + down] = line << seated.column;
  return rows;
}

/** A place for each of a crowd in a carriage where some stand already, or null when none is found. */
function packed(crowd: readonly Choice[], staying: readonly Seated[]): Stand[] | null {
  const rows = new Array<number>(SIDE).fill(0);
  for (const seated of staying) for (const [row, line] of coveredBy(seated).entries()) rows[row] |= line;
  const stands: Stand[] = [];
  const waiting = new Map<Choice, number[]>();
  for (const [index, choice] of crowd.entries()) waiting.set(choice, [...(waiting.get(choice) ?? []), index]);
  const least = (choice: Choice) => choice[0].cells;
  let steps = 0;

  /** Fills the cells from here on, from left to right and down; `spare` of them may stay empty. */
  const fill = (cell: number, left: number, spare: number): boolean => {
    if (left === 0) return true;
    if (spare < 0 || ++steps > MOST_STEPS) return false;
    const [row, column] = [Math.floor(cell / SIDE), cell % SIDE];
    if (row === SIDE) return false;
    if (rows[row] & (1 << column)) return fill(cell + 1, left, spare);
    for (const [choice, indices] of waiting) {
      if (indices.length === 0) continue;
      for (const { posture, bits, width, first, cells } of choice) {
        const from = column - first;
        if (from < 0 || from + width > SIDE || row + bits.length > SIDE) continue;
        if (bits.some((line, down) => rows[row + down] & (line << from))) continue;
        for (const [down, line] of bits.entries()) rows[row + down] |= line << from;
        const index = indices.pop()!;
        stands[index] = { posture, row, column: from };
        if (fill(cell + 1, left - 1, spare - cells + least(choice))) return true;
        indices.push(index);
        for (const [down, line] of bits.entries()) rows[row + down] &= ~(line << from);
      }
    }
    return fill(cell + 1, left, spare - 1);
  };

  const needed = crowd.reduce((sum, choice) => sum + least(choice), 0);
  const taken = staying.reduce((sum, seated) => sum + patternOf(seated).cells, 0);
  return fill(0, crowd.length, SIDE * SIDE - taken - needed) ? stands : null;
}

/**
 * A place for everybody in a queue, carriage by carriage, or null when none is found. In the first one some stay
 * where they are, and others get new places before those of the queue do.
 */
export function boarding(
  queue: readonly number[],
  carriages: number,
  staying: readonly Seated[] = [],
  moving: readonly Seated[] = [],
): Stand[][] | null {
  if (carriages === 0) return queue.length === 0 ? [] : null;
  const aboard = staying.length + moving.length;
  const share = Math.max(0, Math.ceil((queue.length + aboard) / carriages) - aboard);
  const movers = moving.map((seated) => [patternOf(seated)]);
  for (const count of [share, share + 1, share - 1, share + 2, share - 2]) {
    if (count < 0 || count > queue.length) continue;
    const comers = queue.slice(0, count).map((type) => patterns.get(type)!);
    const stands = packed([...movers, ...comers], staying);
    const others = stands && boarding(queue.slice(count), carriages - 1);
    if (others) return [stands, ...others];
  }
  return null;
}

/** Somebody on board moves over. */
export interface Move {
  from: Seated;
  into: Seated;
}

/** How a queue still gets in: who on board moves over first, and a place for everybody who comes, carriage by carriage. */
interface WayIn {
  moves: Move[];
  carriages: Stand[][];
}

/** With more moves on board, nobody could follow. */
const MOST_MOVES = 3;

/** The way in with the fewest moves on board, or null when none is found. */
export function wayIn(queue: readonly number[], carriages: number, aboard: readonly Seated[]): WayIn | null {
  for (let size = 0; size <= MOST_MOVES; size++) {
    for (const moving of groups(aboard, size)) {
      const staying = aboard.filter((seated) => !moving.includes(seated));
      const [first, ...others] = boarding(queue, carriages, staying, moving) ?? [];
      if (!first) continue;
      const moves = inTurns(moving.map((from, index) => ({ from, into: { ...from, ...first[index] } })));
      if (moves) return { moves, carriages: [first.slice(size), ...others] };
    }
  }
  return null;
}

/** All groups of so many among some. */
const groups = <T>(all: readonly T[], size: number): T[][] =>
  size === 0
    ? [[]]
    : all.flatMap((one, index) => groups(all.slice(index + 1), size - 1).map((others) => [one, ...others]));

/** The order in which each finds its new place free; null if they stand in each other's way. */
function inTurns(moves: readonly Move[]): Move[] | null {
  if (moves.length === 0) return [];
  const isFree = ({ from, into }: Move) =>
    moves.every((other) => other.from === from || !collide(into, other.from));
  const next = moves.find(isFree);
  const others = next && inTurns(moves.filter((move) => move !== next));
  return others ? [next, ...others] : null;
}

function collide(one: Seated, other: Seated): boolean {
  const covered = coveredBy(other);
  return coveredBy(one).some((line, row) => line & covered[row]);
}
