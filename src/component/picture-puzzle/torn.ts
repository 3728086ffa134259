import type { Point } from '../../engine';
import { scattered } from '../../look';
import type { Outline } from './pieces';

/** How far a tear strays from its line, as a share of its length. */
const STRAY = 0.09;
/** Corners of a tear between its ends. */
const JAGS = 5;

/**
 * The outlines of a picture that was torn or broken, row by row from the upper left. `salt` is any number:
 * each gives other tears.
 */
export function torn(width: number, height: number, columns: number, rows: number, salt = 1): Outline[] {
  const crossing = (column: number, row: number): Point => {
    const stray = (index: number) => (scattered(row * 31 + column * 7 + index, salt) - 0.5) * 0.3;
    const isInside = column > 0 && column < columns;
    const x = column + (isInside ? stray(0) : 0);
    const y = row + (row > 0 && row < rows ? stray(1) : 0);
    return { x: (x * width) / columns, y: (y * height) / rows };
  };
  /** From one crossing to the next one on the right or below; along the rim it is straight. */
  const tear = (column: number, row: number, isDown: boolean): Point[] => {
    const from = crossing(column, row);
    const to = isDown ? crossing(column, row + 1) : crossing(column + 1, row);
    const isRim = isDown ? column === 0 || column === columns : row === 0 || row === rows;
    if (isRim) return [from, to];
    const way = { x: to.x - from.x, y: to.y - from.y };
    const jags = Array.from({ length: JAGS }, (_, index) => {
      const share = (index + 1) / (JAGS + 1);
      const aside =
        (scattered(column * 53 + row * 17 + index * 3 + Number(isDown), salt + 5) - 0.5) * 2 * STRAY;
      return { x: from.x + way.x * share - way.y * aside, y: from.y + way.y * share + way.x * aside };
    });
    return [from, ...jags, to];
  };
  return Array.from({ length: columns * rows }, (_, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    const sides = [
      tear(column, row, false),
      tear(column + 1, row, true),
      tear(column, row + 1, false).reverse(),
      tear(column, row, true).reverse(),
    ];
    return sides.flatMap((side) => side.slice(0, -1));
  });
}
