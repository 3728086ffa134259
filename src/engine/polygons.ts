/** Cutting and joining polygons. Imported from here, as few levels need it. */
import clipping from 'polygon-clipping';
import { distance, type Point } from './geometry';

/** The outer outlines of what some closed rings cover together, without a corner on a straight side. */
export function polygonUnion(rings: readonly (readonly Point[])[]): Point[][] {
  if (rings.length === 0) return [];
  const [first, ...rest] = rings.map((ring): [number, number][][] => [ring.map(({ x, y }) => [x, y])]);
  const regions = clipping.union(first, ...rest);
  // The last corner repeats the first.
  return regions.map(([outline]) => outline.slice(1).map(([x, y]) => ({ x, y })));
}

/** A cut along a side leaves a piece without substance. */
const LEAST_AREA = 1e-3;

/** The area of a ring: positive when it is wound counter-clockwise. */
export function signedArea(ring: readonly Point[]): number {
  return ring.reduce((sum, { x, y }, index) => {
    const next = ring[(index + 1) % ring.length];
    return sum + (x * next.y - y * next.x) / 2;
  }, 0);
}

/** Where a line meets the outline, and how far along the line. */
interface Crossing extends Point {
  share: number;
}

/**
 * The polygons into which a cut from one point to another divides a polygon, wound as it is.
 * None when the cut doesn't run through, however far it goes in.
 */
export function lineCutPolygon(from: Point, to: Point, polygon: readonly Point[]): Point[][] {
  const side = ({ x, y }: Point) => (to.x - from.x) * (y - from.y) - (to.y - from.y) * (x - from.x);
  const square = distance(from, to) ** 2;
  const crossings: Crossing[] = [];
  const ring = polygon.flatMap((corner, index) => {
    const next = polygon[(index + 1) % polygon.length];
    const [a, b] = [side(corner), side(next)];
    // A corner on the line counts as left of it, so that the line crosses there once or not at all.
    if (a >= 0 === b >= 0) return [corner];
    const way = a / (a - b);
    const point = { x: corner.x + (next.x - corner.x) * way, y: corner.y + (next.y - corner.y) * way };
    const along = (point.x - from.x) * (to.x - from.x) + (point.y - from.y) * (to.y - from.y);
    const crossing = { ...point, share: along / square };
    crossings.push(crossing);
    return [corner, crossing];
  });
  crossings.sort((a, b) => a.share - b.share);
  let pieces: Point[][] = [ring];
  for (let index = 0; index + 1 < crossings.length; index += 2) {
    const [into, out] = [crossings[index], crossings[index + 1]];
    if (into.share >= 0 && out.share <= 1) pieces = pieces.flatMap((piece) => divided(piece, into, out));
  }
  const solid = pieces.map(tidied).filter((piece) => Math.abs(signedArea(piece)) > LEAST_AREA);
  return solid.length > 1 ? solid : [];
}

/** Cuts a ring between two of its own points; one that lacks them stays whole. */
function divided(ring: Point[], a: Point, b: Point): Point[][] {
  const [first, last] = [ring.indexOf(a), ring.indexOf(b)].sort((one, other) => one - other);
  if (first < 0) return [ring];
  return [ring.slice(first, last + 1), [...ring.slice(last), ...ring.slice(0, first + 1)]];
}

/** Plain points, none twice in a row. */
const tidied = (ring: readonly Point[]): Point[] =>
  ring
    .filter((point, index) => distance(point, ring[(index + 1) % ring.length]) > 1e-6)
    .map(({ x, y }) => ({ x, y }));
