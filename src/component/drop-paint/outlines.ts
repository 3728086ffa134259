/*
 * Builds closed outlines as lists of corners and turns sets of them into SVG path text.
 * `rectangle` and `curve` read their numbers through `corners`, and `border` takes the finished
 * outlines. The builders add no second copy of the first corner; `border` joins last to first
 * itself.
 */
import { distance, insidePolygon, type Point } from '../../engine';

/** An outline by its corners, in the painting's own space. */
export type Outline = readonly Point[];

/** Corners in a row: "0 0 10 0 10 10". */
export const corners = (text: string): Outline => {
  const numbers = text
    .trim()
    .split(/[\s,]+/)
    .map(Number);
  // Two numbers make a corner; an odd one at the end is dropped, so 5 numbers give 2 corners.
  return Array.from({ length: numbers.length / 2 }, (_, index) => ({
    x: numbers[2 * index],
    y: numbers[2 * index + 1],
  }));
};

export const rectangle = (x: number, y: number, width: number, height: number): Outline =>
  corners(
    `${x - width / 2} ${y - height / 2} ${x + width / 2} ${y - height / 2} ${x + width / 2} ${y + height / 2} ${x - width / 2} ${y + height / 2}`,
  );

export const ellipse = (x: number, y: number, radiusX: number, radiusY = radiusX, count = 26): Outline =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI;
    return { x: x + Math.cos(angle) * radiusX, y: y + Math.sin(angle) * radiusY };
  });

/** A soft closed curve through some points. */
export function curve(text: string, steps = 4): Outline {
  const points = corners(text);
  // Wraps around both ends, so -1 is the last point and the curve closes.
  const at = (index: number) => points[(index + points.length) % points.length];
  return points.flatMap((_, index) => {
    const [before, from, into, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    return Array.from({ length: steps }, (_, step) => {
      // A Catmull-Rom spline: t = 0 gives `from` itself, and t stops short of 1 because the next
      // stretch begins there. Four steps give 0, 0.25, 0.5 and 0.75.
      const t = step / steps;
      const bend = (key: 'x' | 'y') =>
        0.5 *
        (2 * from[key] +
          (into[key] - before[key]) * t +
          (2 * before[key] - 5 * from[key] + 4 * into[key] - after[key]) * t ** 2 +
          (3 * from[key] - before[key] - 3 * into[key] + after[key]) * t ** 3);
      return { x: Math.round(bend('x')), y: Math.round(bend('y')) };
    });
  });
}

/** The same on the other side of the middle. */
export const mirror = (outline: Outline): Outline => outline.map(({ x, y }) => ({ x: -x, y })).reverse();

/** A line is looked at in pieces no longer than this. */
const FINE = 2;

/** The lines around shapes of one colour: none runs through another shape. */
export const border = (outlines: readonly Outline[]): string =>
  outlines
    .map((outline) => {
      const others = outlines.filter((other) => other !== outline);
      const way = outline.flatMap((from, index) => {
        const to = outline[(index + 1) % outline.length];
        // A lone outline can't be hidden, so its edges stay whole. Otherwise an edge of 5 units
        // gets 3 pieces, and a doubled corner none.
        const steps = others.length > 0 ? Math.ceil(distance(from, to) / FINE) : 1;
        return Array.from({ length: steps }, (_, step) => ({
          x: from.x + ((to.x - from.x) * step) / steps,
          y: from.y + ((to.y - from.y) * step) / steps,
        }));
      });
      const isHidden = way.map((point) => others.some((other) => insidePolygon(point, other)));
      return [...way, way[0]]
        .map((point, index) => {
          if (isHidden[index % way.length]) return '';
          // After a hidden point the path restarts with M, so no line crosses the gap.
          return `${index === 0 || isHidden[index - 1] ? 'M' : 'L'}${point.x.toFixed(1)} ${point.y.toFixed(1)}`;
        })
        .join('');
    })
    .join('');
