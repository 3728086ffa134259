import {
  applied,
  type Box,
  boxAround,
  combined,
  contains,
  distanceToSegment,
  type Matrix,
  type Point,
} from './geometry';
import { type Lines, linesOf, numbersIn } from './outlines';
import type { Picture } from './picture';

/** What lets more light through is a shadow or a gleam, and no thing. */
const SOLID = 0.36;
/** What stands in these is told, and not painted there. */
const TOLD = /^(defs|symbol|mask|filter|pattern|clipPath|(linear|radial)Gradient)$/;

/** Colours that are clear in their middle: light round the things that one sees there. */
const HALO = /<radialGradient id="([^"]+)"[^>]*><stop[^>]*stop-opacity="0"\/>/g;

type Attributes = Readonly<Record<string, string>>;

const STILL: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
const moved = (tx: number, ty: number): Matrix => ({ ...STILL, tx, ty });

/** One painted shape of a drawing. */
interface Shape {
  lines: Lines;
  box: Box;
  /** By the even-odd rule a shape has holes where its lines lie in each other. */
  fill: 'none' | 'full' | 'evenodd';
  /** Half the thickness of its line. */
  reach: number;
  /** It shows only within all of these. */
  within: readonly (readonly Shape[])[];
}

/** What a group hands on to all that is in it. */
interface Pen {
  matrix: Matrix;
  look: Attributes;
  opacity: number;
  within: Shape['within'];
  /** Outlines have no colour. */
  isClip: boolean;
  into: Shape[];
}

const shapesOfAll = new WeakMap<Picture, readonly Shape[]>();

/**
 * Whether a picture is painted at a point, from its upper left corner and y down. Told by its own drawing:
 * roughly, but without a screen. What is no drawing counts as painted all over.
 */
export function isPainted(picture: Picture, point: Point): boolean {
  if (picture.bitmap || !picture.svg) return true;
  let shapes = shapesOfAll.get(picture);
  if (!shapes) shapesOfAll.set(picture, (shapes = shapesOf(picture.svg)));
  return shapes.some((shape) => covers(shape, point));
}

/** The same for a picture that fills a rectangle of a node's own space, and a point there. */
export function isPaintedIn({ x, y, width, height }: Box, picture: Picture, point: Point): boolean {
  const [right, up] = [(point.x - x) / width, (point.y - y) / height];
  return isPainted(picture, { x: right * picture.width, y: (1 - up) * picture.height });
}

function covers({ lines, box, fill, reach, within }: Shape, point: Point): boolean {
  if (!contains(box, point)) return false;
  const turns = fill === 'none' ? 0 : turnsRound(point, lines);
  const isOn = fill === 'evenodd' ? turns % 2 !== 0 : turns !== 0;
  return (
    (isOn || isOnLine(point, lines, reach)) &&
    within.every((clip) => clip.some((shape) => covers(shape, point)))
  );
}

/** How often the lines lead round a point. */
function turnsRound({ x, y }: Point, lines: Lines): number {
  let turns = 0;
  for (const line of lines) {
    let from = line[line.length - 1];
    for (const to of line) {
      const isUp = to.y > y;
      if (from.y > y !== isUp && x < from.x + ((to.x - from.x) * (y - from.y)) / (to.y - from.y))
        turns += isUp ? 1 : -1;
      from = to;
    }
  }
  return turns;
}

const isOnLine = (point: Point, lines: Lines, reach: number): boolean =>
  reach > 0 &&
  lines.some((line) =>
    line.some((to, index) => index > 0 && distanceToSegment(point, line[index - 1], to) <= reach),
  );

// ---- Reading a drawing ---------------------------------------------------------------------------------

function shapesOf(svg: string): Shape[] {
  const painted: Shape[] = [];
  const clips = new Map<string, Shape[]>();
  const named = new Map<string, [tag: string, attributes: Attributes]>();
  const halos = [...svg.matchAll(HALO)].map(([, id]) => `url(#${id})`);
  const pens: Pen[] = [{ matrix: STILL, look: {}, opacity: 1, within: [], isClip: false, into: painted }];
  for (const [, end, name, text, alone] of svg.matchAll(/<(\/?)(\w+)((?:\s+[\w:-]+="[^"]*")*)\s*(\/?)>/g)) {
    if (end) {
      pens.pop();
      continue;
    }
    const own: Attributes = Object.fromEntries(
      [...text.matchAll(/([\w:-]+)="([^"]*)"/g)].map(([, key, value]) => [
        key,
        halos.includes(value) ? 'none' : value,
      ]),
    );
    const [tag, meant] = named.get(own.href?.slice(1)) ?? [name, {}];
    const attributes = { ...meant, ...own };
    if (own.id) named.set(own.id, [tag, attributes]);
    const above = pens[pens.length - 1];
    const clip = clips.get(/url\(#(.+)\)/.exec(own['clip-path'] ?? '')?.[1] ?? '');
    const pen: Pen = {
      matrix: combined(above.matrix, placeOf(attributes)),
      look: { ...above.look, ...attributes },
      opacity: above.opacity * Number(attributes.opacity ?? 1),
      within: clip ? [...above.within, clip] : above.within,
      isClip: above.isClip || tag === 'clipPath',
      into: TOLD.test(tag) ? [] : above.into,
    };
    if (tag === 'clipPath') clips.set(own.id, pen.into);
    const path = pathOf(tag, attributes);
    const shape = path && shapeOf(path, pen);
    if (shape) pen.into.push(shape);
    if (!alone) pens.push(pen);
  }
  return painted;
}

/** From a piece of a drawing to what it lies in. */
function placeOf({ transform = '', viewBox, width, height }: Attributes): Matrix {
  let place = STILL;
  for (const [, kind, text] of transform.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [a = 0, b = 0, c = 0, d = 1, tx = 0, ty = 0] = numbersIn(text);
    if (kind === 'translate') place = combined(place, moved(a, b));
    else if (kind === 'scale') place = combined(place, { ...STILL, a, d: numbersIn(text)[1] ?? a });
    else if (kind === 'matrix') place = combined(place, { a, b, c, d, tx, ty });
    else if (kind === 'rotate') {
      const [cos, sin] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)];
      const turn = { a: cos, b: sin, c: -sin, d: cos, tx: 0, ty: 0 };
      place = [moved(b, c), turn, moved(-b, -c)].reduce(combined, place);
    }
  }
  if (!viewBox) return place;
  const [left, top, wide, high] = numbersIn(viewBox);
  const scale = Math.min(Number(width ?? wide) / wide, Number(height ?? high) / high);
  return combined(combined(place, { ...STILL, a: scale, d: scale }), moved(-left, -top));
}

/** What each kind of shape would be as a path. */
function pathOf(tag: string, attributes: Attributes): string {
  const [x = 0, y = 0, width = 0, height = 0] = ['x', 'y', 'width', 'height'].map((key) =>
    Number(attributes[key] ?? 0),
  );
  const { d = '', points = '', cx = 0, cy = 0, r = 0, rx = r, ry = rx } = attributes;
  if (tag === 'path') return d;
  if (tag === 'polygon') return `M${points}Z`;
  if (tag === 'rect') {
    const round = Math.min(Number(rx), width / 2, height / 2);
    const [across, up] = [width - 2 * round, height - 2 * round];
    const corner = (right: number, down: number) =>
      `a${round} ${round} 0 0 1 ${right * round} ${down * round}`;
    return `M${x + round} ${y}h${across}${corner(1, 1)}v${up}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-up}${corner(1, -1)}Z`;
  }
  if (tag !== 'circle' && tag !== 'ellipse') return '';
  return `M${Number(cx) - Number(rx)} ${cy}a${rx} ${ry} 0 1 1 ${2 * Number(rx)} 0a${rx} ${ry} 0 1 1 ${-2 * Number(rx)} 0Z`;
}

/** How solid a colour is. */
const solidityOf = (colour: string): number =>
  colour === 'none' ? 0 : Number(/^rgba\(.*,\s*([\d.]+)\)/.exec(colour)?.[1] ?? 1);

/** A shape as its pen paints it, or nothing. */
function shapeOf(path: string, { matrix, look, opacity, within, isClip }: Pen): Shape | null {
  const isSolid = (colour: string, share = '1') =>
    isClip || solidityOf(colour) * Number(share) * opacity >= SOLID;
  const isFilled = isSolid(look.fill ?? '#000', look['fill-opacity']);
  const isDrawn = !isClip && isSolid(look.stroke ?? 'none');
  const lines = linesOf(path).map((line) => line.map((point) => applied(matrix, point)));
  if (!(isFilled || isDrawn) || lines.length === 0) return null;
  const scale = Math.sqrt(Math.abs(matrix.a * matrix.d - matrix.b * matrix.c));
  const reach = isDrawn ? (Number(look['stroke-width'] ?? 1) * scale) / 2 : 0;
  const { x, y, width, height } = boxAround(lines.flat());
  return {
    lines,
    box: { x: x - reach, y: y - reach, width: width + 2 * reach, height: height + 2 * reach },
    fill: !isFilled ? 'none' : look['fill-rule'] === 'evenodd' ? 'evenodd' : 'full',
    reach,
    within,
  };
}
