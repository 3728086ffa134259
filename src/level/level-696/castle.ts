/*
 * Draws the sandcastle and the board under it, and gives the outline used when the castle is made
 * rubbable. Later parts cover earlier ones, so the front wall comes after the towers and hides
 * their lower ends.
 */
import { box, circle, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

const SAND = '#e3b565';

/**
 * The three battlements overhang the tower by 6 on both sides. For x 150 and width 100 they start
 * at 144, 190 and 236, and the last ends at 256. They reach 12 down into the wall, so no slit
 * shows between them.
 */
const tower = (x: number, y: number, width: number, height: number): string =>
  box(x, y, width, height, SAND, 6) +
  box(x + width - 18, y, 18, height, shade(SAND), 6) +
  row(3, (i) => box(x - 6 + i * ((width - 8) / 2), y - 22, 20, 34, i === 2 ? shade(SAND) : SAND, 4)) +
  line(`M${x + 14} ${y + 34}V${y + height - 24}`, tint(SAND, 0.35), 7) +
  shape(`M${x + width / 2 - 12} ${y + 66}v-18q12 -18 24 0v18Z`, shade(shade(SAND)));

/** With a flag, a gate and a good location. */
export const castle = drawn(
  'castle',
  400,
  330,
  line('M200 74V14', colours.wood, 8),
  shape('M204 10L262 28L204 48Z', colours.red),
  tower(150, 96, 100, 190),
  tower(46, 150, 88, 140),
  tower(266, 150, 88, 140),
  box(60, 222, 280, 76, SAND, 8),
  shape('M170 300V254q30 -42 60 0V300Z', shade(shade(SAND))),
  shape('M6 322Q20 280 80 286Q200 268 320 286Q380 280 394 322Z', shade(SAND)),
  shape('M6 314Q20 274 80 280Q200 262 320 280Q380 274 394 314Z', SAND),
  row(7, (i) => circle(54 + i * 50, 300 - (i % 2) * 8, 6, i % 2 ? '#fff3dc' : colours.pink)),
);

/**
 * Corners in the castle picture's own units, y downwards, from the left tower round to the base.
 * They follow the battlements (76 in the middle, 130 at the sides) and leave out the flag.
 * Redrawing the towers means moving these too.
 */
export const CASTLE: [number, number][] = [
  [44, 130],
  [140, 130],
  [148, 76],
  [252, 76],
  [260, 130],
  [356, 130],
  [392, 318],
  [8, 318],
];

/** Long enough to stick out on both sides. */
export const board = drawn(
  'board',
  620,
  80,
  oval(310, 62, 290, 15, 'rgba(0,0,0,.12)'),
  shape('M4 34Q80 6 310 6T616 34Q540 66 310 66T4 34Z', shade(colours.cool)),
  shape('M4 30Q80 2 310 2T616 30Q540 58 310 58T4 30Z', colours.cool),
  shape('M20 30Q100 22 310 22T600 30Q520 40 310 40T20 30Z', colours.white),
);
