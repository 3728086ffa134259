/*
 * Draws the bubbles and lays them out as a sheet. The rules depend on both results: they tell a
 * bubble's state by comparing its picture, and they find the bubbles as children of the rows.
 */
import { type NodeData, node, type Picture, picture } from '../../engine';
import { circle, colours, drawn, line, oval, shade, tint } from '../../look';

const SIZE = 104;
const MIDDLE = SIZE / 2;

/** What is left of a bubble, in one colour: popped, whole, double. One sees through the popped ones of a clear sheet. */
export function bubblePictures(colour: string = colours.cool, isClear = false): Picture[] {
  const ground = circle(MIDDLE, MIDDLE, 47, shade(colour));
  // Both circles begin at 5 from the top, but the ground ends at 99 and the dome at 91, so a
  // darker rim shows below.
  const dome = circle(MIDDLE, MIDDLE - 4, 43, colour) + oval(38, 34, 15, 10, 'rgba(255,255,255,.75)');
  const flat = isClear
    ? circle(MIDDLE, MIDDLE, 47, 'rgba(255,255,255,.2)') + circle(MIDDLE, MIDDLE, 40, 'rgba(255,255,255,.14)')
    : circle(MIDDLE, MIDDLE, 47, tint(colour, 0.25)) + circle(MIDDLE, MIDDLE, 40, tint(colour, 0.45));
  const crease = isClear ? 'rgba(255,255,255,.5)' : tint(colour, 0.1);
  const creases = line('M26 44L42 52L38 68M60 28L56 46L74 54M48 80L58 68L76 72', crease, 6);
  // The order must match Layer in the rules, which is used as an index into this list.
  return [
    drawn('popped', SIZE, SIZE, flat, creases),
    drawn('whole', SIZE, SIZE, ground, dome),
    drawn(
      'double',
      SIZE,
      SIZE,
      ground,
      dome,
      circle(MIDDLE, MIDDLE - 3, 28, shade(colour)),
      circle(MIDDLE, MIDDLE - 6, 25, tint(colour, 0.6)),
      oval(44, 37, 9, 6, '#ffffff'),
    ),
  ];
}

/** A sheet of bubbles in rows, round its own middle. */
export function bubbleSheet(rows: number, columns: number, frame: Picture, step = 112): NodeData {
  // Five columns with a step of 112 lie at -224, -112, 0, 112 and 224. Rows take the negative,
  // since y grows upwards and row0 belongs at the top.
  const at = (index: number, count: number) => (index - (count - 1) / 2) * step;
  return node(
    'sheet',
    {},
    Array.from({ length: rows }, (_, row) =>
      node(
        `row${row}`,
        { y: -at(row, rows) },
        Array.from({ length: columns }, (_, column) =>
          picture(`bubble${row}-${column}`, frame, { x: at(column, columns) }),
        ),
      ),
    ),
  );
}
