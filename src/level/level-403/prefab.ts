import cat from 'noto:cat-face';
import grandpa from 'noto:old-man';
import princess from 'noto:princess';
import santa from 'noto:santa-claus';
import { lineUp } from '../../component/frisking';
import { picture } from '../../engine';
import { drawn, shape, snow } from '../../look';
import words from './words';

const places = [
  { x: 235, y: 40 },
  { x: -235, y: 50 },
  { x: 0, y: -100 },
];

/** They stand in it up to their chests. */
const drift = drawn(
  'drift',
  300,
  90,
  shape('M0 90Q20 40 74 34Q110 2 160 20Q204 4 236 34Q286 44 300 90Z', '#cfe6f5'),
  shape('M8 90Q30 50 80 46Q114 16 160 34Q200 18 230 46Q276 54 292 90Z', '#ffffff'),
);

/** The same snow, as the glass shows it. */
const heap = drawn(
  'heap',
  300,
  100,
  shape('M0 60Q20 30 74 24Q110 -2 160 12Q204 0 236 24Q286 34 300 60Q240 100 150 100Q60 100 0 60Z', '#5d9bb3'),
);

export default lineUp(
  {
    words,
    ground: snow(),
    ahead: places.map(({ x, y }, index) => picture(`drift${index}`, drift, { x, y: y - 108 })),
    figures: places.map((place) => ({ frame: santa, width: 220, ...place })),
    secrets: [
      { frame: princess, x: 0, y: -100, width: 150 },
      { frame: cat, x: 235, y: 40, width: 150 },
      { frame: grandpa, x: -235, y: 50, width: 150 },
      ...places.map(({ x, y }) => ({ frame: heap, x, y: y - 100, width: 240 })),
    ],
  },
  { levelID: -403, behind: { frame: princess, x: 0, y: -112, width: 138 } },
);
