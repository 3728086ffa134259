import {
  add,
  drag,
  type Move,
  middleOf,
  type NodeData,
  node,
  type Picture,
  type Point,
  picture,
  Sprite,
  scaled,
  screen,
  use,
} from '../../engine';
import { drawn, inside, placed } from '../../look';
import { FloatEffect } from '../float-effect';
import { PicturePuzzleItem } from './item';

/** The outline of a piece: its corners in the picture's units, from the upper left, y down. */
export type Outline = readonly Point[];

const isSame = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) < 0.5;

/** Two pieces are neighbours when they share a side: two corners at least. */
const areNeighbours = (one: Outline, other: Outline): boolean =>
  one.filter((corner) => other.some((its) => isSame(corner, its))).length >= 2;

const bounds = (outline: Outline) => {
  const [xs, ys] = [outline.map(({ x }) => x), outline.map(({ y }) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
};

/** One piece of a picture, no larger than its outline. Torn paper has an edge of its own colour. */
function cut(frame: Picture, outline: Outline, name: string, edge?: string): Picture {
  const { left, top, width, height } = bounds(outline);
  const corners = outline.map(({ x, y }) => `${(x - left).toFixed(1)},${(y - top).toFixed(1)}`).join(' ');
  const whole = placed(frame, frame.width / 2 - left, frame.height / 2 - top);
  const rim = edge
    ? `<polygon points="${corners}" fill="none" stroke="${edge}" stroke-width="7" stroke-linejoin="round"/>`
    : '';
  return drawn(name, width, height, inside(name, `<polygon points="${corners}"/>`, whole + rim));
}

/** From the middle of one piece to that of another in the whole picture; y up. */
function wayBetween(from: Outline, to: Outline): Point {
  const [one, other] = [bounds(from), bounds(to)];
  return {
    x: other.left + other.width / 2 - one.left - one.width / 2,
    y: one.top + one.height / 2 - other.top - other.height / 2,
  };
}

/** All pieces but the first, each after one of its neighbours. */
function inReach(outlines: readonly Outline[]): number[] {
  const order = [0];
  for (const part of order) {
    const next = outlines.flatMap((outline, index) =>
      !order.includes(index) && areNeighbours(outlines[part], outline) ? [index] : [],
    );
    order.push(...next);
  }
  return order.slice(1);
}

/** No piece is brought nearer to the edge of the screen. */
const EDGE = 30;

/** Brings all pieces to the first one. To try first: a piece where another one belongs. */
export function answerOf(outlines: readonly Outline[]): { solve: Move[]; tempting: Move[] } {
  const order = inReach(outlines);
  const bring = (part: number, place = part): Move =>
    drag(`part${part}`, { on: 'part0', ...wayBetween(outlines[0], outlines[place]) });
  const ways = outlines.map((outline) => wayBetween(outlines[0], outline));
  /** The first piece may lie so near to the edge that the others don't fit beside it. */
  const makeRoom: Move = async (hands) => {
    const first = middleOf(hands.find('part0'));
    const isFree = ({ x, y }: Point) =>
      x > EDGE && x < screen.width - EDGE && y > EDGE && y < screen.height - EDGE;
    if (ways.every((way) => isFree(add(first, way)))) return;
    const middle = scaled(ways.reduce(add), -1 / ways.length);
    await drag('part0', middle)(hands);
  };
  return {
    solve: [makeRoom, ...order.map((part) => bring(part))],
    tempting: [bring(order[order.length - 1], order[0])],
  };
}

/**
 * A picture in pieces, each found at its place of `found`. In the whole picture they stand round the parent's
 * point (0, 0). The pieces are named `part0`, `part1` and so on. `edge` is the colour of torn edges.
 */
export function pieces(
  name: string,
  frame: Picture,
  outlines: readonly Outline[],
  found: readonly Point[],
  place: { x?: number; y?: number } = {},
  edge?: string,
): NodeData {
  const parts = outlines.map((outline, index) => {
    const { left, top, width, height } = bounds(outline);
    const home = { x: left + width / 2 - frame.width / 2, y: frame.height / 2 - top - height / 2 };
    const at = { x: found[index].x - home.x, y: found[index].y - home.y };
    const shown = picture('sprite', cut(frame, outline, `${frame.name}${index}`, edge), {
      ...at,
      with: [use(FloatEffect)],
    });
    const linkTags = outlines.flatMap((other, tag) =>
      tag !== index && areNeighbours(outline, other) ? [tag] : [],
    );
    const item = use(PicturePuzzleItem, { index, sprite: shown.get(Sprite), linkTags });
    return node(`part${index}`, { ...home, with: [item] }, [shown]);
  });
  return node(name, place, parts);
}
