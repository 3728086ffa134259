/*
 * Lays out a three-in-a-row board: nine cells with hidden marks and two hidden strokes, which the
 * rules receive by reference together with both mark images.
 */
import chick from 'noto:hatching-chick';
import robot from 'noto:robot';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { box, colours, drawn, paper, row, shade, slot, tint } from '../../look';
import { Level_966 } from './level';
import words from './words';

const [CELL, STEP] = [196, 208];

const board = drawn(
  'board',
  680,
  690,
  box(0, 0, 680, 690, shade(colours.wood), 44),
  box(0, 0, 680, 676, colours.wood, 44),
  row(6, (i) => box(20, 40 + i * 108, 640, 5, shade(colours.wood), 3)),
);
/**
 * Index runs from left to right, top row first, with y pointing up: 0 lies at (-208, 208), 4 at
 * (0, 0) and 5 at (208, 0). STEP exceeds CELL by 12, which is the gap between cells.
 */
const cells = Array.from({ length: 9 }, (_, index) =>
  picture(
    `cell${index}`,
    slot(CELL, CELL, tint(colours.paper, 0.4), 30),
    { x: ((index % 3) - 1) * STEP, y: (1 - Math.floor(index / 3)) * STEP },
    [picture('mark', chick, { width: 150, active: false })],
  ),
);
/**
 * Three cells span 2 * 208 + 196 = 612, so a length of 620 reaches just past a full line.
 */
const stroke = (name: string, colour: string) =>
  picture(name, drawn(name, 26, 620, box(0, 0, 26, 620, colour, 13)), { active: false });
const blue = stroke('blue', colours.cool);
const red = stroke('red', colours.red);
const grids = node('grids', {}, cells);

export default level({
  words,
  scene: [
    paper({ colour: tint(colours.fresh, 0.55), pattern: 'crosses' }),
    node('table', { y: -50 }, [picture('board', board), grids, blue, red]),
  ],
  rules: [Level_966, { grids, sfs: [chick, robot], blue, red }],
});
