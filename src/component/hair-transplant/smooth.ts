import type { Point } from '../../engine';

/** Solves the system with 2, 4 ... 4, 2 on its diagonal and 1 beside it. */
function solve(sums: readonly number[]): number[] {
  const last = sums.length - 1;
  const shares: number[] = [];
  let divisor = 2;
  const found = [sums[0] / divisor];
  for (let i = 1; i <= last; i++) {
    shares[i] = 1 / divisor;
    divisor = (i < last ? 4 : 2) - shares[i];
    found[i] = (sums[i] - found[i - 1]) / divisor;
  }
  for (let i = last; i > 0; i--) found[i - 1] -= shares[i] * found[i];
  return found;
}

/** What the first control points add up to, so that the curve passes all knots without a bend. */
const sumsOf = (knots: readonly number[]): number[] => {
  const last = knots.length - 2;
  if (last === 0) return [(4 * knots[0] + 2 * knots[1]) / 3];
  return knots.slice(0, -1).map((knot, i) => {
    if (i === 0) return knot + 2 * knots[1];
    return i === last ? 3 * knot : 4 * knot + 2 * knots[i + 1];
  });
};

/** The two control points of each Bezier curve from one knot to the next, for one smooth line through all. */
export function smooth(knots: readonly Point[]): readonly [first: Point[], second: Point[]] {
  const [xs, ys] = [solve(sumsOf(knots.map(({ x }) => x))), solve(sumsOf(knots.map(({ y }) => y)))];
  const first = xs.map((x, i) => ({ x, y: ys[i] }));
  const second = first.map((own, i) => {
    const [knot, next] = [knots[i + 1], first[i + 1]];
    return next
      ? { x: 2 * knot.x - next.x, y: 2 * knot.y - next.y }
      : { x: (knot.x + own.x) / 2, y: (knot.y + own.y) / 2 };
  });
  return [first, second];
}
