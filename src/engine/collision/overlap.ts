import { type Box, boxAround, distanceToSegment, insidePolygon, type Point } from '../geometry';
import type { Shape } from './collider';

/** Edges that only touch count, also when rounding has parted them. */
const TOLERANCE = 1e-6;

export function boxOf({ points, radius }: Shape): Box {
  const { x, y, width, height } = boxAround(points);
  const reach = radius + TOLERANCE;
  return { x: x - reach, y: y - reach, width: width + 2 * reach, height: height + 2 * reach };
}

/** Whether two shapes share a point. */
export function overlaps(a: Shape, b: Shape): boolean {
  const reach = a.radius + b.radius + TOLERANCE;
  return (
    insidePolygon(a.points[0], b.points) ||
    insidePolygon(b.points[0], a.points) ||
    edgesOf(a).some((edge) => edgesOf(b).some((other) => areNear(edge, other, reach)))
  );
}

/** The shape round two shapes of the same radius. */
export function hull(a: Shape, b: Shape): Shape {
  return { points: convexHull([...a.points, ...b.points]), radius: b.radius };
}

type Edge = readonly [Point, Point];

function edgesOf({ points }: Shape): Edge[] {
  return points.map((point, index) => [point, points[(index + 1) % points.length]]);
}

/** The area of a triangle, twice; positive when it turns left. */
const turn = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

function areNear([a, b]: Edge, [c, d]: Edge, reach: number): boolean {
  const cross = turn(a, b, c) * turn(a, b, d) < 0 && turn(c, d, a) * turn(c, d, b) < 0;
  return (
    cross ||
    distanceToSegment(a, c, d) <= reach ||
    distanceToSegment(b, c, d) <= reach ||
    distanceToSegment(c, a, b) <= reach ||
    distanceToSegment(d, a, b) <= reach
  );
}

/** The outline of a rubber band round some points, counter-clockwise. */
export function convexHull(points: readonly Point[]): Point[] {
  const sorted = [...points].sort((a, b) => a.x - b.x || a.y - b.y);
  const half = (row: Point[]) => {
    const kept: Point[] = [];
    for (const point of row) {
      while (kept.length > 1 && turn(kept[kept.length - 2], kept[kept.length - 1], point) <= 0) kept.pop();
      kept.push(point);
    }
    return kept.slice(0, -1);
  };
  const found = [...half(sorted), ...half(sorted.reverse())];
  return found.length > 0 ? found : points.slice(0, 1);
}
