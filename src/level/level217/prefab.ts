import owl from 'noto:owl';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { at, circle, drawn, line, mirrored, night, oval, placed, scattered, shape } from '../../look';
import { Level217 } from './level';
import words from './words';

const FUR = '#6d4c41';
const both = (left: string): string => left + mirrored(64, left);

/** A cat that has studied owls for weeks, but can't do without whiskers. */
const cat = drawn(
  'cat',
  128,
  128,
  line('M96 104Q126 112 120 86Q116 72 108 80', FUR, 9),
  placed(owl, 64, 64, 128),
  both(shape('M27 34L23 3L52 19Z', FUR) + shape('M31 26L29 11L43 19Z', '#f2a7a0')),
  both(circle(49, 41, 8, '#dce775') + oval(49, 41, 2.4, 7, '#2b2b2b')),
  oval(64, 55, 15, 13, '#f2a35e'),
  shape('M59 48H69L64 54Z', '#3b2a26'),
  line('M52 59Q58 65 64 57Q70 65 76 59', '#3b2a26', 3),
  both(line('M46 54L30 50M46 59L30 61', '#fff3e0', 2.4)),
);

const COLUMNS = [-282, -141, 0, 141, 282];
const ROWS = [225, 80, -65, -210, -355];
/** Where the cat sits: column and row. */
const HIDING = [3, 3];

const branch = drawn(
  'branch',
  750,
  34,
  line('M-10 18Q180 4 380 18T760 12', '#5d4037', 20),
  line('M-10 14Q180 0 380 14T760 8', '#7b5a4d', 6),
);
const branches = ROWS.map((y) => picture('branch', branch, { y: y - 62 }));
const owls = ROWS.flatMap((y, row) =>
  COLUMNS.map((x, column) => {
    const isCat = column === HIDING[0] && row === HIDING[1];
    const turn = scattered(row * 5 + column) * 10 - 5;
    return picture(isCat ? 'cat' : 'owl', isCat ? cat : owl, { x, y, width: 128, angle: isCat ? 0 : turn });
  }),
);
const [catX, catY] = [COLUMNS[HIDING[0]], ROWS[HIDING[1]]];
const ring = drawn(
  'ring',
  180,
  180,
  at(90, 90, `<circle r="80" fill="none" stroke="#ff5a4f" stroke-width="13"/>`),
);

const btn1 = node('btn1', { y: -65, width: 750, height: 780 });
const btn2 = node('btn2', { x: catX, y: catY, width: 125, height: 135 });
const redCircleNode = picture('redCircle', ring, { x: catX, y: catY });

export default level({
  words,
  scene: [night({ moon: false }), ...branches, ...owls, btn1, btn2, redCircleNode],
  rules: [Level217, { redCircleNode }],
  clicks: { onBtn: { 1: btn1, 2: btn2 } },
  mark: { x: -60, y: -30 },
});
