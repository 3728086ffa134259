/*
 * Makes solid ground from a list of corners. One outline serves both the picture and the body, so
 * things come to rest where the ground is seen to end. Corners count y upwards, the picture counts
 * it downwards.
 */
import { boxAround, type Point, picture } from '../../engine';
import { at, box, drawn, faded, inside, line, oval, row, scattered, shape } from '../../look';
import { solidShape } from '../line-game';
import { Tag } from './game';

/** The colours of solid ground: what it is made of, and what grows or lies on it. */
export interface Ground {
  earth: string;
  top: string;
}

export type Corner = readonly [x: number, y: number];

/** Ground of any outline, with its top wherever one could stand. Its corners are told clockwise. */
export function land(name: string, corners: readonly Corner[], { earth, top }: Ground) {
  const points = corners.map(([x, y]): Point => ({ x, y }));
  const { x, y, width, height } = boxAround(points);
  const middle = { x: x + width / 2, y: y + height / 2 };
  const outline = `M${points.map((point) => `${point.x - x} ${y + height - point.y}`).join('L')}Z`;
  // Going clockwise, upper edges run to the right and undersides to the left. Steep edges drop
  // out: 100 across and 200 up still counts, as 100 > 80, but 100 across and 250 up doesn't.
  const tops = points
    .map((from, index) => [from, points[(index + 1) % points.length]])
    .filter(([from, into]) => into.x - from.x > Math.abs(into.y - from.y) * 0.4)
    .map(([from, into]) => `M${from.x - x} ${y + height - from.y}L${into.x - x} ${y + height - into.y}`)
    .join('');
  // One stone for every 16,000 square units begun: 400 by 200 gives 5.
  const stones = row(Math.ceil((width * height) / 16_000), (i) =>
    at(scattered(i) * width, 30 + scattered(i, 2) * height, oval(0, 0, 15, 8, '#00000018')),
  );
  const look = drawn(
    `land-${earth}-${top}-${corners.join('-')}`,
    width,
    height,
    inside(
      `land-${corners.join('-').replaceAll(/[^\d-]/g, '_')}`,
      shape(outline, '#fff'),
      box(0, 0, width, height, earth) + stones + faded(0.2, line(tops, '#000000', 58)) + line(tops, top, 40),
    ),
  );
  // The node sits in the middle of the box, so the corners are told from there.
  return solidShape(
    name,
    { ...middle },
    points.map((point) => ({ x: point.x - middle.x, y: point.y - middle.y })),
    { tag: Tag.Harmless, friction: 0.4 },
    [picture('look', look)],
  );
}
