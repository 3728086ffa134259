export interface Point {
  x: number;
  y: number;
}

/** An axis-aligned rectangle: its lower left corner and its size. */
export interface Box extends Point {
  width: number;
  height: number;
}

export const vec = (x = 0, y = 0): Point => ({ x, y });
export const add = (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y });
export const subtract = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });
export const scaled = (a: Point, factor: number): Point => ({ x: a.x * factor, y: a.y * factor });
export const dot = (a: Point, b: Point): number => a.x * b.x + a.y * b.y;
export const length = (a: Point): number => Math.hypot(a.x, a.y);
export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** The same direction with length 1; (0, 0) stays (0, 0). */
export function normalized(a: Point): Point {
  const size = length(a);
  return size > 0 ? scaled(a, 1 / size) : vec();
}

/** Touching edges count. */
export function intersects(a: Box, b: Box): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}

/** Whether a box holds a point or a whole other box; edges count. */
export function contains(box: Box, what: Point | Box): boolean {
  const { width = 0, height = 0 } = what as Partial<Box>;
  return (
    what.x >= box.x &&
    what.y >= box.y &&
    what.x + width <= box.x + box.width &&
    what.y + height <= box.y + box.height
  );
}

/** The part that both boxes share, or null. */
export function intersection(a: Box, b: Box): Box | null {
  if (!intersects(a, b)) return null;
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  return {
    x,
    y,
    width: Math.min(a.x + a.width, b.x + b.width) - x,
    height: Math.min(a.y + a.height, b.y + b.height) - y,
  };
}

/** The smallest box round some points. */
export function boxAround(points: readonly Point[]): Box {
  const xs = points.map((point) => point.x);
  const ys = points.map((point) => point.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** Whether a polygon holds a point, by the even-odd rule. */
export function insidePolygon(point: Point, polygon: readonly Point[]): boolean {
  let inside = false;
  for (let i = 0, j = polygon.length - 1; i < polygon.length; j = i++) {
    const a = polygon[i];
    const b = polygon[j];
    if (a.y > point.y === b.y > point.y) continue;
    if (point.x < ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
  }
  return inside;
}

/** How far a point lies from a line segment. */
export function distanceToSegment(point: Point, from: Point, to: Point): number {
  const along = subtract(to, from);
  const square = along.x ** 2 + along.y ** 2;
  const offset = subtract(point, from);
  const share = square > 0 ? Math.min(1, Math.max(0, (offset.x * along.x + offset.y * along.y) / square)) : 0;
  return distance(point, add(from, scaled(along, share)));
}

/** An affine map: x' = a x + c y + tx, y' = b x + d y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export function applied(m: Matrix, point: Point): Point {
  return { x: m.a * point.x + m.c * point.y + m.tx, y: m.b * point.x + m.d * point.y + m.ty };
}

/** The way back through a map; what was squeezed to nothing comes back as (0, 0). */
export function appliedBack(m: Matrix, point: Point): Point {
  const determinant = m.a * m.d - m.b * m.c;
  if (determinant === 0) return vec();
  const x = point.x - m.tx;
  const y = point.y - m.ty;
  return { x: (m.d * x - m.c * y) / determinant, y: (m.a * y - m.b * x) / determinant };
}

/** First `inner`, then `outer`. */
export function combined(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
    ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
  };
}
