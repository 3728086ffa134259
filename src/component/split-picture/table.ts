import { type NodeData, picture } from '../../engine';
import { box, drawn, row, shade } from '../../look';

/** A phone's width, and the way down to the end of the tallest one. */
const WIDTH = 750;
const BOTTOM = -1000;
const CHECK = 75;
const EDGE = 26;

/** A table from above, from a height of the scene to its lower end: in one colour, or chequered with another. */
export function tabletop(top: number, colour: string, other?: string): NodeData {
  const height = top - BOTTOM;
  const columns = WIDTH / CHECK;
  const checks = row(columns * Math.ceil(height / CHECK), (index) => {
    const [column, line] = [index % columns, Math.floor(index / columns)];
    return (column + line) % 2 ? box(column * CHECK, EDGE + line * CHECK, CHECK, CHECK, other!) : '';
  });
  return picture(
    'table',
    drawn(
      'tabletop',
      WIDTH,
      height,
      box(0, 0, WIDTH, height, colour),
      other ? checks : row(5, (i) => box(0, 190 + i * 190, WIDTH, 5, shade(colour))),
      box(0, 0, WIDTH, EDGE, shade(colour)),
      box(0, 0, WIDTH, 8, 'rgba(255,255,255,.35)'),
    ),
    { y: top, anchorY: 1 },
  );
}
