import type { Box, Point } from '../geometry';
import type { FillKind } from '../sprite';

/** Triangles that show parts of a picture: places in the node's space, and where they lie in the picture. */
export interface Shape {
  positions: Float32Array;
  uvs: Float32Array;
  indices: Uint32Array;
}

interface Quad extends Box {
  /** Its left, top, right and bottom in the picture, as shares. */
  part: readonly [number, number, number, number];
}

function quads(all: readonly Quad[]): Shape {
  const positions: number[] = [];
  const uvs: number[] = [];
  const indices: number[] = [];
  for (const { x, y, width, height, part } of all) {
    const [left, top, right, bottom] = part;
    const first = positions.length / 2;
    positions.push(x, y, x + width, y, x + width, y + height, x, y + height);
    uvs.push(left, bottom, right, bottom, right, top, left, top);
    indices.push(first, first + 1, first + 2, first, first + 2, first + 3);
  }
  return packed(positions, uvs, indices);
}

const packed = (positions: number[], uvs: number[], indices: number[]): Shape => ({
  positions: new Float32Array(positions),
  uvs: new Float32Array(uvs),
  indices: new Uint32Array(indices),
});

interface Cuts {
  at: number[];
  shares: number[];
}

/** Where one side is cut: its borders keep their size unless the side is shorter than both. */
function cuts(from: number, length: number, before: number, after: number, whole: number): Cuts {
  const squeeze = before + after > length ? length / (before + after) : 1;
  return {
    at: [from, from + before * squeeze, from + length - after * squeeze, from + length],
    shares: [0, before / whole, 1 - after / whole, 1],
  };
}

/** Nine parts: the corners keep their size, the sides stretch along, the middle both ways. */
export function slicedShape(
  box: Box,
  picture: { width: number; height: number },
  borders: readonly [number, number, number, number],
): Shape {
  const [left, top, right, bottom] = borders;
  const across = cuts(box.x, box.width, left, right, picture.width);
  const up = cuts(box.y, box.height, bottom, top, picture.height);
  const all: Quad[] = [];
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      const [x, y] = [across.at[column], up.at[row]];
      const [width, height] = [across.at[column + 1] - x, up.at[row + 1] - y];
      if (width <= 0 || height <= 0) continue;
      const part = [
        across.shares[column],
        1 - up.shares[row + 1],
        across.shares[column + 1],
        1 - up.shares[row],
      ];
      all.push({ x, y, width, height, part: part as unknown as Quad['part'] });
    }
  }
  return quads(all);
}

/** The picture in its own size, repeated from the lower left corner. */
export function tiledShape(box: Box, picture: { width: number; height: number }): Shape {
  const across = box.width / picture.width;
  const up = box.height / picture.height;
  return quads([{ ...box, part: [0, 1 - up, across, 1] }]);
}

export interface Fill {
  fill: FillKind;
  fillStart: number;
  fillRange: number;
  fillCenter: Point;
}

/** The part of a picture that a fill shows. */
export function filledShape(box: Box, fill: Fill): Shape {
  const range = Math.min(1, Math.max(-1, fill.fillRange));
  if (fill.fill === 'radial') return radialShape(box, fill.fillStart, range, fill.fillCenter);
  // A range that points backwards ends at its start.
  const from = Math.min(1, Math.max(0, Math.min(fill.fillStart, fill.fillStart + range)));
  const to = Math.min(1, Math.max(0, Math.max(fill.fillStart, fill.fillStart + range)));
  if (to <= from) return quads([]);
  const { x, y, width, height } = box;
  return fill.fill === 'horizontal'
    ? quads([{ x: x + from * width, y, width: (to - from) * width, height, part: [from, 0, to, 1] }])
    : quads([
        { x, y: y + from * height, width, height: (to - from) * height, part: [0, 1 - to, 1, 1 - from] },
      ]);
}

/** A fan round the middle, from the start onwards: counter-clockwise for a positive range. */
function radialShape(box: Box, start: number, range: number, center: Point): Shape {
  if (range === 0) return quads([]);
  const first = Math.min(start, start + range) * 2 * Math.PI;
  const last = first + Math.abs(range) * 2 * Math.PI;
  const rim = [first, ...cornerAngles(box, center, first, last), last].map((angle) =>
    onRim(box, center, angle),
  );
  const points = [center, ...rim];
  const indices = rim.slice(1).flatMap((_, index) => [0, index + 1, index + 2]);
  return packed(
    points.flatMap(({ x, y }) => [box.x + x * box.width, box.y + y * box.height]),
    points.flatMap(({ x, y }) => [x, 1 - y]),
    indices,
  );
}

/** The angles between two others at which the rim has a corner, in order. */
function cornerAngles(box: Box, center: Point, first: number, last: number): number[] {
  const turn = 2 * Math.PI;
  const corners = [0, 1, 2, 3].map((index) => {
    const [x, y] = [index === 0 || index === 3 ? 1 : 0, index < 2 ? 1 : 0];
    const angle = Math.atan2((y - center.y) * box.height, (x - center.x) * box.width);
    return angle + Math.ceil((first - angle) / turn) * turn;
  });
  return corners.filter((angle) => angle > first && angle < last).sort((a, b) => a - b);
}

/** The point of the rim that is seen from the middle at an angle, as shares of width and height. */
function onRim(box: Box, center: Point, angle: number): Point {
  const [cos, sin] = [Math.cos(angle) / box.width, Math.sin(angle) / box.height];
  const toSide =
    cos > 1e-12 ? (1 - center.x) / cos : cos < -1e-12 ? -center.x / cos : Number.POSITIVE_INFINITY;
  const toEdge =
    sin > 1e-12 ? (1 - center.y) / sin : sin < -1e-12 ? -center.y / sin : Number.POSITIVE_INFINITY;
  const far = Math.min(toSide, toEdge);
  return { x: center.x + cos * far, y: center.y + sin * far };
}
