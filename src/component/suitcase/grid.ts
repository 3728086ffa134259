import {
  add,
  by,
  drag,
  type Move,
  middleOf,
  type Node,
  node,
  type Picture,
  type Point,
  PolygonCollider,
  picture,
  tween,
  use,
} from '../../engine';
import { at, drawn, shade } from '../../look';
import { drop } from '../../sound';
import { CollisionMarker, TOY } from '../collision-marker';
import { TouchDragger } from '../touch-dragger';
import { CELL, opening } from './open-case';

/** The air between a thing and the edge of its squares. */
const AIR = 7;
/** How round a thing's corners are. */
const ROUND = 16;

/** The squares that a thing covers, from its top: ['X.', 'XX'] is a sock. */
export type Rows = readonly string[];

const isFilled = (rows: Rows, x: number, y: number): boolean => rows[y]?.[x] === 'X';

/** The corners round the squares, clockwise from the first one's; y points down. */
function outline(rows: Rows, inset: number): Point[] {
  // Each square gives its four sides; those between two squares fall away, the rest makes a ring.
  const ways = new Map<string, Point>();
  const key = ({ x, y }: Point) => `${x} ${y}`;
  for (const [y, row] of rows.entries()) {
    for (const x of [...row].keys()) {
      if (!isFilled(rows, x, y)) continue;
      if (!isFilled(rows, x, y - 1)) ways.set(key({ x, y }), { x: 1, y: 0 });
      if (!isFilled(rows, x + 1, y)) ways.set(key({ x: x + 1, y }), { x: 0, y: 1 });
      if (!isFilled(rows, x, y + 1)) ways.set(key({ x: x + 1, y: y + 1 }), { x: -1, y: 0 });
      if (!isFilled(rows, x - 1, y)) ways.set(key({ x, y: y + 1 }), { x: 0, y: -1 });
    }
  }
  const first = { x: rows[0].indexOf('X'), y: 0 };
  const corners: Point[] = [];
  let [place, before] = [first, { x: 0, y: -1 }];
  do {
    const way = ways.get(key(place))!;
    // The inside lies on the right of the way.
    const inwards = { x: -before.y - way.y, y: before.x + way.x };
    if (way.x !== before.x || way.y !== before.y) {
      corners.push({ x: place.x * CELL + inwards.x * inset, y: place.y * CELL + inwards.y * inset });
    }
    [place, before] = [add(place, way), way];
  } while (key(place) !== key(first));
  return corners;
}

const pathOf = (corners: readonly Point[]): string => `M${corners.map(({ x, y }) => `${x} ${y}`).join('L')}Z`;

/** An area of squares with round corners. */
const rounded = (rows: Rows, inset: number, colour: string): string =>
  `<path d="${pathOf(outline(rows, inset + ROUND))}" fill="${colour}" stroke="${colour}" stroke-width="${2 * ROUND}" stroke-linejoin="round"/>`;

const sizeOf = (rows: Rows) => ({
  width: rows[0].length * CELL - 2 * AIR,
  height: rows.length * CELL - 2 * AIR,
});

/** The picture of something soft: its squares in a colour, and what is drawn on them in units of `CELL`. */
export function soft(name: string, rows: Rows, colour: string, ...details: string[]): Picture {
  const { width, height } = sizeOf(rows);
  const body = rounded(rows, AIR, shade(colour)) + at(-1, -3, rounded(rows, AIR + 3, colour));
  return drawn(name, width, height, at(-AIR, -AIR, body + details.join('')));
}

/** A thing to pack. */
export interface Thing {
  rows: Rows;
  frame: Picture;
  /** Its corners are free. */
  isRound?: boolean;
}

/**
 * A thing at a place in the scene, with all that makes it draggable and tells where it touches others.
 * It belongs into the suitcase, or into another place of squares.
 */
export function thing(name: string, { rows, frame, isRound }: Thing, x: number, y: number, place = opening) {
  const { width, height } = sizeOf(rows);
  const cut = (length: number) => length * 0.29;
  const [w, h] = [width / 2, height / 2];
  const octagon = [
    { x: -w + cut(width), y: h },
    { x: w - cut(width), y: h },
    { x: w, y: h - cut(height) },
    { x: w, y: -h + cut(height) },
    { x: w - cut(width), y: -h },
    { x: -w + cut(width), y: -h },
    { x: -w, y: -h + cut(height) },
    { x: -w, y: h - cut(height) },
  ];
  const middle = { x: (rows[0].length * CELL) / 2, y: (rows.length * CELL) / 2 };
  const corners = outline(rows, AIR).map((corner) => ({ x: corner.x - middle.x, y: middle.y - corner.y }));
  const item = picture(name, frame, {
    width,
    height,
    group: TOY,
    with: [
      use(PolygonCollider, { points: isRound ? octagon : corners }),
      use(CollisionMarker, { rootNode: place, kvorm_qev_jump: drop }),
    ],
  });
  const holder = node(
    `${name}Holder`,
    {
      x,
      y,
      width,
      height,
      with: [use(TouchDragger, { isRaised: true })],
    },
    [item],
  );
  return { item, holder };
}

const gridOf = (item: Node): Node => item.get(CollisionMarker).rootNode.child('grid')!;

/** Where a thing's upper left corner is, from the case's, in squares. */
function squareOf(item: Node): Point {
  const [thing, grid] = [item, gridOf(item)].map((node) => node.worldBox());
  return {
    x: (thing.x - AIR - grid.x) / CELL,
    y: (grid.y + grid.height - thing.y - thing.height - AIR) / CELL,
  };
}

/** Moves a thing that was let go over the case onto the nearest squares: half of one off, at most. */
export function settle(item: Node): void {
  const { x, y } = squareOf(item);
  const [column, row] = [Math.round(x), Math.round(y)];
  const way = { x: (column - x) * CELL, y: (y - row) * CELL };
  const grid = gridOf(item);
  const isInside =
    column >= 0 &&
    row >= 0 &&
    column * CELL + item.width < grid.width &&
    row * CELL + item.height < grid.height;
  if (isInside) tween(item.parent!, by(0.06, way, 'quadOut'));
}

/** Puts a thing into the case, its upper left corner on a square; it is held by a square of its top row. */
export const put =
  (name: string, column: number, row: number, held = 0): Move =>
  async (hands) => {
    const item = hands.find(name);
    const middle = (node: Node) => hands.root.toLocal(middleOf(node));
    const [width, height] = [item.width / 2 + AIR, item.height / 2 + AIR];
    const grip = { x: (held + 0.5) * CELL - width, y: height - CELL / 2 };
    const grid = gridOf(item);
    const corner = { x: column * CELL - grid.width / 2, y: grid.height / 2 - row * CELL };
    const place = add(middle(grid), { x: corner.x + width, y: corner.y - height });
    // It was red where it touched another one.
    const isFree = hands.changes(item, { color: '#ffffff' });
    await Promise.all([drag({ on: name, ...grip }, add(place, grip), 0.5)(hands), isFree]);
  };
