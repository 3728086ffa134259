import { add, applied, appliedBack, length, type Point, scaled, subtract, vec } from './geometry';

/** Lines of straight ways, each from point to point. */
export type Lines = readonly (readonly Point[])[];

/** So many straight ways stand for a curve. */
const WAYS = 6;
/** How many numbers each step of a path takes. */
const TAKES: Readonly<Record<string, number>> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7 };

export const numbersIn = (text = ''): number[] =>
  (text.match(/[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?/gi) ?? []).map(Number);

/** The lines of an SVG path. Its curves are followed roughly. */
export function linesOf(path: string): Lines {
  const lines: Point[][] = [];
  /** Where the pen is, and where the last curve came from. */
  let [pen, handle] = [vec(), vec()];
  for (const [, letter, text] of path.matchAll(/([a-df-z])([^a-df-z]*)/gi)) {
    const kind = letter.toUpperCase();
    const line = lines.at(-1) ?? [];
    if (kind === 'Z') {
      pen = line[0] ?? pen;
      line.push(pen);
      continue;
    }
    const numbers = numbersIn(text);
    for (let index = 0; index + TAKES[kind] <= numbers.length; index += TAKES[kind]) {
      const values = numbers.slice(index, index + TAKES[kind]);
      const origin = letter === kind ? vec() : pen;
      const into = add(origin, vec(values.at(-2), values.at(-1)));
      if (kind === 'H') Object.assign(into, { x: origin.x + values[0], y: pen.y });
      if (kind === 'V') Object.assign(into, { x: pen.x, y: origin.y + values[0] });
      const handles = 'CSQ'.includes(kind) ? [add(origin, vec(values[0], values[1]))] : [];
      if (kind === 'C') handles.push(add(origin, vec(values[2], values[3])));
      // A smooth curve goes on as the last one came.
      if ('ST'.includes(kind)) handles.unshift(subtract(scaled(pen, 2), handle));
      if (kind === 'M' && index === 0) lines.push([into]);
      else if (kind === 'A') lines.at(-1)?.push(...arc(pen, values, into));
      else lines.at(-1)?.push(...curve([pen, ...handles, into]));
      handle = handles.at(-1) ?? into;
      pen = into;
    }
  }
  return lines;
}

/** Along a curve with any number of handles between its ends. */
function curve(points: readonly Point[]): Point[] {
  if (points.length === 2) return [points[1]];
  return Array.from({ length: WAYS }, (_, way) => {
    const share = (way + 1) / WAYS;
    let between = points;
    while (between.length > 1) {
      const [...from] = between;
      between = from.slice(1).map((to, index) => add(from[index], scaled(subtract(to, from[index]), share)));
    }
    return between[0];
  });
}

/** Along an oval from one point to another, as SVG tells it. */
function arc(
  from: Point,
  [wide, high, degrees, isLong, isClockwise]: readonly number[],
  into: Point,
): Point[] {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  // On a circle of radius 1 it is simple.
  const oval = { a: wide * cos, b: wide * sin, c: -high * sin, d: high * cos, tx: 0, ty: 0 };
  const [start, end] = [appliedBack(oval, from), appliedBack(oval, into)];
  const half = scaled(subtract(end, start), 0.5);
  const far = length(half);
  if (far === 0) return [into];
  const radius = Math.max(1, far);
  const aside = ((isLong === isClockwise ? -1 : 1) * Math.sqrt(radius ** 2 - far ** 2)) / far;
  const middle = add(add(start, half), vec(-half.y * aside, half.x * aside));
  const angleOf = (point: Point) => Math.atan2(point.y - middle.y, point.x - middle.x);
  const first = angleOf(start);
  const turn = angleOf(end) - first;
  const whole = isClockwise ? (turn < 0 ? turn + 2 * Math.PI : turn) : turn > 0 ? turn - 2 * Math.PI : turn;
  return Array.from({ length: 2 * WAYS }, (_, way) => {
    const angle = first + (whole * (way + 1)) / (2 * WAYS);
    return applied(oval, add(middle, scaled(vec(Math.cos(angle), Math.sin(angle)), radius)));
  });
}
