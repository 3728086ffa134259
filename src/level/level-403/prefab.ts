import cat from 'noto:cat-face';
import grandpa from 'noto:old-man';
import princess from 'noto:princess';
import santa from 'noto:santa-claus';
import { lineUp } from '../../component/frisking';
import { snow } from '../../look';
import words from './words';

const places = [
  { x: 235, y: 40 },
  { x: -235, y: 50 },
  { x: 0, y: -100 },
];

export default lineUp(
  {
    words,
    ground: snow(),
    figures: places.map((place) => ({ frame: santa, width: 220, ...place })),
    secrets: [
      { frame: princess, x: 0, y: -100, width: 150 },
      { frame: cat, x: 235, y: 40, width: 150 },
      { frame: grandpa, x: -235, y: 50, width: 150 },
    ],
  },
  { levelID: -403, behind: { frame: princess, x: 0, y: -112, width: 138 } },
);
