import { type NodeData, picture } from '../../engine';
import { at, circle, drawn, line } from '../../look';
import { CELL } from './map';

const HALF = CELL / 2;
const THICK = 46;

/** Ways to the sides, in the order of `Dir`: up, down, left, right. */
const SIDES = [
  [0, -HALF],
  [0, HALF],
  [-HALF, 0],
  [HALF, 0],
] as const;
/** The two sides that each corner joins. */
const CORNERS = [
  [2, 0],
  [3, 0],
  [2, 1],
  [3, 1],
] as const;
const TURNS = [0, 180, 270, 90];

/** The pieces of a line in a colour: four straight on, four ends, four corners. */
export function linePieces(colour: string): NodeData[] {
  const band = (d: string) =>
    `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${THICK}" stroke-linejoin="round"/>`;
  const arrow = (direction: number) =>
    at(0, 0, line('M-12 7L0 -7L12 7', 'rgba(255,255,255,.9)', 8), 1, TURNS[direction]);
  const piece = (name: number, ...shapes: string[]) =>
    picture(String(name), drawn('line', CELL, CELL, at(HALF, HALF, shapes.join(''))));
  return [
    ...SIDES.map(([x, y], index) => piece(index, band(`M${-x} ${-y}L${x} ${y}`), arrow(index))),
    ...SIDES.map(([x, y], index) =>
      piece(
        index + 4,
        band(`M${-x} ${-y}L0 0`),
        circle(0, 0, THICK / 2, colour),
        circle(0, 0, 10, 'rgba(255,255,255,.9)'),
      ),
    ),
    ...CORNERS.map(([from, into], index) => {
      const [[x1, y1], [x2, y2]] = [SIDES[from], SIDES[into]];
      return piece(index + 8, band(`M${x1} ${y1}L0 0L${x2} ${y2}`));
    }),
  ];
}
