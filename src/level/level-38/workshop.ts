import saw from 'noto:carpentry-saw';
import hammer from 'noto:hammer';
import wrench from 'noto:wrench';
import { backdrop, box, circle, placed, row, shade, tint } from '../../look';

const [WALL, FLOOR] = ['#ffd9a8', '#b9a48f'];
/** The floor's far edge, down in the backdrop. */
const EDGE = 1330;

/** A wall with holes for hooks, and tools that hang there. */
export const workshop = backdrop(
  'workshop',
  box(0, 0, 750, EDGE, WALL),
  box(0, 700, 750, 420, tint(WALL, 0.3)),
  row(9, (line) => row(17, (i) => circle(23 + i * 44, 722 + line * 47, 4, shade(WALL)))),
  box(0, 694, 750, 12, shade(WALL)),
  box(0, 1114, 750, 12, shade(WALL)),
  placed(hammer, 74, 790, 108, -30),
  placed(saw, 76, 950, 116, 12),
  placed(wrench, 690, 1040, 100, 20),
  box(0, EDGE - 14, 750, 14, '#fff3df'),
  box(0, EDGE, 750, 700, FLOOR),
  row(6, (i) => box(0, EDGE + 70 + i * 96, 750, 5, shade(FLOOR))),
);
