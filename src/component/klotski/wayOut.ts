import { EXIT_ROW, emptyMap, MAP_WIDTH } from './map';

/** A piece on the map: its upper left cell, and its width and height in cells. */
export interface Place {
  leftX: number;
  leftY: number;
  lengthX: number;
  lengthY: number;
}

/** One pull at a piece: right and down are positive. */
export interface Slide {
  piece: number;
  cells: number;
}

/** One arrangement: the first cell of each piece, counted row by row, and how it came about. */
interface Position {
  cells: readonly number[];
  /** Tells it from all others. */
  key: number;
  before: Position | null;
  slide: Slide | null;
}

const EXIT = EXIT_ROW * MAP_WIDTH + MAP_WIDTH - 1;
/** Nobody but the last pull's piece leaves the board. */
const WALLS = emptyMap().flat();
WALLS[EXIT] = 1;

/** The shortest way to bring a piece out of the board, or nothing if there is none. */
export function wayOut(start: readonly Place[]): Slide[] | null {
  const pieces = start.map(({ lengthX, lengthY }, index) => ({
    length: Math.max(lengthX, lengthY),
    /** From one of its cells to the next. */
    step: lengthY === 1 ? 1 : MAP_WIDTH,
    /** What a step adds to the key: no piece takes as many as the map is wide. */
    weight: MAP_WIDTH ** index,
  }));
  const first = start.map(({ leftX, leftY }) => leftY * MAP_WIDTH + leftX);
  const seen = new Set([0]);
  const queue: Position[] = [{ cells: first, key: 0, before: null, slide: null }];
  for (const position of queue) {
    const map = Uint8Array.from(WALLS);
    for (const [piece, { length, step }] of pieces.entries()) {
      for (let part = 0; part < length; part++) map[position.cells[piece] + part * step] = 1;
    }
    for (const [piece, { length, step, weight }] of pieces.entries()) {
      const cell = position.cells[piece];
      for (const way of [1, -1]) {
        let ahead = way > 0 ? cell + length * step : cell - step;
        for (let steps = way; !map[ahead]; steps += way, ahead += way * step) {
          const key = position.key + steps * weight;
          if (seen.has(key)) continue;
          seen.add(key);
          const cells = [...position.cells];
          cells[piece] += steps * step;
          queue.push({ cells, key, before: position, slide: { piece, cells: steps } });
        }
        if (ahead === EXIT && step === 1) {
          return [...wayTo(position), { piece, cells: MAP_WIDTH - 2 - (cell % MAP_WIDTH) }];
        }
      }
    }
  }
  return null;
}

function wayTo(position: Position): Slide[] {
  const way: Slide[] = [];
  for (let at: Position | null = position; at?.slide; at = at.before) way.unshift(at.slide);
  return way;
}
