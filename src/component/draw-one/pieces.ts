import { type NodeData, picture } from '../../engine';
import { at, circle, drawn, line } from '../../look';
import { CELL } from './map';

const HALF = CELL / 2;
export const THICK = 46;

/** Ways to the sides, with y running down, in the order of `Dir`: up, down, left, right. */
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
const TURNS = [90, 270, 180, 0];

/** From a cell's middle to the arrows where its line leaves or enters it: coins hide the middle. */
const JOINT = 52;

const arrow = drawn('arrow', 22, 30, line('M5 5L17 15L5 25', 'rgba(255,255,255,.9)', 7));

/** An arrow so far on the way to a side, pointing there or back. */
const arrowAt = (name: string, side: number, far: number, isBack = false): NodeData => {
  const [x, y] = SIDES[side];
  const angle = TURNS[side] + (isBack ? 180 : 0);
  return picture(name, arrow, { x: (x / HALF) * far, y: (-y / HALF) * far, angle });
};

/** The pieces of a line in a colour: four straight on, four ends, four corners. */
export function linePieces(colour: string): NodeData[] {
  const band = (d: string) =>
    `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${THICK}" stroke-linejoin="round"/>`;
  const piece = (name: number, shapes: string, arrows: readonly NodeData[] = []) =>
    picture(String(name), drawn('line', CELL, CELL, at(HALF, HALF, shapes)), {}, arrows);
  return [
    ...SIDES.map(([x, y], side) =>
      piece(side, band(`M${-x} ${-y}L${x} ${y}`), [
        // From the side across.
        arrowAt('in', side ^ 1, JOINT, true),
        arrowAt('on', side, 0),
        arrowAt('out', side, JOINT),
      ]),
    ),
    ...SIDES.map(([x, y], side) =>
      piece(
        side + 4,
        band(`M${-x} ${-y}L0 0`) + circle(0, 0, THICK / 2, colour) + circle(0, 0, 10, 'rgba(255,255,255,.9)'),
      ),
    ),
    // Drawn for a line that comes from the left or the right; the other way round all arrows are turned.
    ...CORNERS.map(([across, upright], index) => {
      const [[x1, y1], [x2, y2]] = [SIDES[across], SIDES[upright]];
      const between = (Math.atan2(y1 - y2, x2 - x1) * 180) / Math.PI;
      return piece(index + 8, band(`M${x1} ${y1}L0 0L${x2} ${y2}`), [
        arrowAt('a1', across, JOINT, true),
        arrowAt('a2', upright, JOINT),
        picture('fixed1', arrow, { angle: between }),
        picture('fixed2', arrow, { angle: between + 180 }),
      ]);
    }),
  ];
}
