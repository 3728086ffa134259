import type { Point, TileRows } from '../../engine';

/**
 * A maze from above: "#" is wall, other signs are places. Every second row and column, from the first on, is a
 * wall and drawn thinner than a way.
 */
export type Plan = readonly string[];

/** A way is as wide as so many walls. */
export const WAY = 3;

const isWay = (index: number): boolean => index % 2 === 1;
const widthOf = (index: number): number => (isWay(index) ? WAY : 1);

/** The walls as tiles, all of one size. */
export const wallTiles = (plan: Plan): TileRows =>
  plan.flatMap((row, down) => {
    const tiles = [...row].map((sign, along) => (sign === '#' ? '#' : ' ').repeat(widthOf(along))).join('');
    return Array<string>(widthOf(down)).fill(tiles);
  });

/** A plan's width and height in tiles. */
export const sizeOf = (plan: Plan): { width: number; height: number } => ({
  width: wallTiles(plan)[0].length,
  height: wallTiles(plan).length,
});

/** The middle of a row or column, in tiles from the edge. */
const middle = (index: number): number =>
  Math.floor(index / 2) * (WAY + 1) + (isWay(index) ? 1 + WAY / 2 : 0.5);

/** Where a sign stands: from the middle of the maze, in tiles, y up. */
export function placeOf(plan: Plan, sign: string): Point {
  const row = plan.findIndex((each) => each.includes(sign));
  if (row < 0) throw new Error(`The maze has no "${sign}".`);
  const { width, height } = sizeOf(plan);
  return { x: middle(plan[row].indexOf(sign)) - width / 2, y: height / 2 - middle(row) };
}

/** The middles of all walls or of all ways as an SVG path, a tile being `tile` units wide. */
export function linesOf(plan: Plan, kind: 'walls' | 'ways', tile: number): string {
  const belongs = (sign: string) => (sign === '#') === (kind === 'walls');
  const columns = [...plan[0]].map((_, along) => plan.map((row) => row[along]).join(''));
  const runs = (lines: readonly string[], draw: (line: number, from: number, to: number) => string) =>
    lines.flatMap((line, index) => {
      if (isWay(index) !== (kind === 'ways')) return [];
      const found: string[] = [];
      for (let from = 0; from < line.length; from++) {
        let to = from;
        while (to < line.length && belongs(line[to])) to++;
        if (to - from > 1) found.push(draw(middle(index) * tile, middle(from) * tile, middle(to - 1) * tile));
        from = to;
      }
      return found;
    });
  return [
    ...runs(plan, (y, from, to) => `M${from} ${y}H${to}`),
    ...runs(columns, (x, from, to) => `M${x} ${from}V${to}`),
  ].join('');
}
