import { type Hands, type Move, type Place, stroke } from '../../engine';
import { FlowFreeBoardNode } from './board';
import type { Cell } from './line';
import type { SolvedBoard } from './tables';

/** Seconds from one cell to the next. */
const PER_CELL = 0.04;

const isNear = (a: Cell, b: Cell): boolean => Math.abs(a.i - b.i) + Math.abs(a.j - b.j) === 1;

/** The way from the first cell through all others to the last one. */
function wayThrough(way: readonly Cell[], rest: readonly Cell[], last: Cell): readonly Cell[] | null {
  const end = way[way.length - 1];
  if (rest.length === 0) return isNear(end, last) ? [...way, last] : null;
  for (const cell of rest.filter((each) => isNear(each, end))) {
    const others = rest.filter((each) => each !== cell);
    const found = wayThrough([...way, cell], others, last);
    if (found) return found;
  }
  return null;
}

/** The lines of a board, each from ball to ball. */
function linesOf(board: SolvedBoard): readonly (readonly Cell[])[] {
  const letters = [...new Set(board.join('').toLowerCase())].sort();
  return letters.map((letter) => {
    const cells = (sign: string) =>
      board.flatMap((row, i) => [...row].flatMap((each, j) => (each === sign ? [{ i, j }] : [])));
    const [first, last] = cells(letter.toUpperCase());
    return wayThrough([first], cells(letter), last) ?? [];
  });
}

/** Draws through some cells. */
const draw =
  (cells: readonly Cell[]): Move =>
  async (hands: Hands) => {
    const background = hands.find('boardBg');
    const board = hands.find('BoardNode').get(FlowFreeBoardNode);
    const { x, y, width, height } = background.rectangle;
    const places = cells.map(({ i, j }): Place => {
      const cell = board._posData[i][j];
      const { scale } = background;
      return { on: 'boardBg', x: (cell.x - x - width / 2) * scale, y: (cell.y - y - height / 2) * scale };
    });
    // A line takes away those that it meets.
    const old = board.linesOn(cells).map((piece) => hands.changes(piece, { opacity: 0 }));
    await Promise.all([stroke(places, places.length * PER_CELL)(hands), ...old]);
  };

/** Draws all lines; or each one as short as it gets, which leaves cells empty or doesn't arrive. */
export function answer(board: SolvedBoard): { solve: Move[]; tempting: Move[] } {
  const lines = linesOf(board);
  const hasty = lines.map((line) => {
    const [first, last] = [line[0], line[line.length - 1]];
    const corner = { i: first.i, j: last.j };
    return [...straight(first, corner), ...straight(corner, last).slice(1)];
  });
  return { solve: lines.map(draw), tempting: hasty.map(draw) };
}

/** The cells in a row or column from one to another. */
function straight(from: Cell, to: Cell): Cell[] {
  const length = Math.abs(to.i - from.i) + Math.abs(to.j - from.j);
  return Array.from({ length: length + 1 }, (_, step) => ({
    i: from.i + Math.sign(to.i - from.i) * step,
    j: from.j + Math.sign(to.j - from.j) * step,
  }));
}
