import { CircleShape, PolygonShape, type Shape as SolidShape } from 'planck';
import {
  isSimple,
  makeCCW,
  type Polygon,
  quickDecomp,
  removeCollinearPoints,
  removeDuplicatePoints,
} from 'poly-decomp-es';
import { type Shape, transformed } from '../collision/collider';
import { convexHull } from '../collision/overlap';
import type { Matrix } from '../geometry';
import { metres, UNITS_PER_METRE } from './pose';

/** The world keeps polygons apart by a skin; without it, blocks that share an edge would push each other off. */
const SKIN = 0.32;

/** The world takes no more corners than this in one piece. */
const MOST_CORNERS = 12;

/** Corners nearer than this, in units, count as one. */
const SAME_CORNER = 0.1;

/** The solid pieces of a shape: none without an area. */
export function solidPieces(shape: Shape, stretch: Matrix): SolidShape[] {
  const form = transformed(shape, stretch);
  if (!form) return [];
  if (form.points.length === 1)
    return [new CircleShape(metres(form.points[0]), form.radius / UNITS_PER_METRE)];
  const outline = cleaned(form.points.map(({ x, y }) => [x, y]));
  return convexPieces(shrunk(outline)).map(
    (piece) => new PolygonShape(piece.map(([x, y]) => metres({ x, y }))),
  );
}

/** Counter-clockwise, without corners that make no difference. */
function cleaned(polygon: Polygon): Polygon {
  makeCCW(polygon);
  removeDuplicatePoints(polygon, SAME_CORNER);
  removeCollinearPoints(polygon, 0.001);
  return polygon;
}

function convexPieces(outline: Polygon): Polygon[] {
  if (outline.length < 3) return [];
  const simple = isSimple(outline) ? outline : hullOf(outline);
  return quickDecomp(simple)
    .flatMap(fans)
    .map(cleaned)
    .filter((piece) => areaOf(piece) > SAME_CORNER);
}

const hullOf = (polygon: Polygon): Polygon =>
  convexHull(polygon.map(([x, y]) => ({ x, y }))).map(({ x, y }) => [x, y]);

/** Cuts a convex piece with too many corners into fans round its first one. */
function fans(piece: Polygon): Polygon[] {
  if (piece.length <= MOST_CORNERS) return [piece];
  const rest = [piece[0], ...piece.slice(MOST_CORNERS - 1)];
  return [piece.slice(0, MOST_CORNERS), ...fans(rest)];
}

function areaOf(polygon: Polygon): number {
  return (
    polygon.reduce((sum, [x, y], index) => {
      const [nextX, nextY] = polygon[(index + 1) % polygon.length];
      return sum + x * nextY - y * nextX;
    }, 0) / 2
  );
}

/** Moves every side inwards by the skin. What is too thin for that stays as it is. */
function shrunk(outline: Polygon): Polygon {
  const inner = outline.map((corner, index): [number, number] => {
    const before = inward(outline[(index + outline.length - 1) % outline.length], corner);
    const after = inward(corner, outline[(index + 1) % outline.length]);
    // Sharp corners would run far inside.
    const reach = SKIN / Math.max(0.1, 1 + before[0] * after[0] + before[1] * after[1]);
    return [corner[0] + (before[0] + after[0]) * reach, corner[1] + (before[1] + after[1]) * reach];
  });
  return areaOf(inner) > areaOf(outline) / 2 && isSimple(inner) ? inner : outline;
}

/** The direction to the left of a side, which is inside. */
function inward([x, y]: [number, number], [nextX, nextY]: [number, number]): [number, number] {
  const length = Math.hypot(nextX - x, nextY - y) || 1;
  return [(y - nextY) / length, (nextX - x) / length];
}
