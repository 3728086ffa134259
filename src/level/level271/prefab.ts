import bear from 'noto:bear';
import fish from 'noto:fish';
import { level } from '../../component/level';
import { type Picture, picture, Sprite } from '../../engine';
import {
  at,
  box,
  boy,
  circle,
  clock as clockPicture,
  colours,
  drawn,
  line,
  oval,
  placed,
  room,
  row,
  scattered,
  shape,
  tint,
} from '../../look';
import { eat } from '../../sound';
import { Level271 } from './level';
import words from './words';

const DOUGH = '#e2b06c';
const PRINT = '#7a4a2a';
const FUR = '#8a5f50';
const SIZE = 190;
const HALF = SIZE / 2;

const paw =
  oval(95, 112, 38, 31, PRINT) +
  oval(50, 76, 15, 20, PRINT) +
  oval(80, 54, 15, 21, PRINT) +
  oval(112, 54, 15, 21, PRINT) +
  oval(142, 76, 15, 20, PRINT);
const scallops = row(16, (i) =>
  circle(HALF + 80 * Math.cos((i * Math.PI) / 8), HALF + 80 * Math.sin((i * Math.PI) / 8), 15, DOUGH),
);
const round = scallops + circle(HALF, HALF, 82, DOUGH) + circle(HALF, HALF - 3, 72, tint(DOUGH, 0.25));
const sewn = row(12, (i) =>
  line(`M${HALF + 60 * Math.cos(i / 1.9)} ${HALF + 60 * Math.sin(i / 1.9)}l6 5`, '#c98f4a', 4),
);

const tassel = row(4, (i) =>
  at(
    HALF,
    HALF,
    line('M-7 84L-10 108M0 84V110M7 84L10 108', '#c98f4a', 5) + circle(0, 84, 8, '#b9793a'),
    0.88,
    45 + i * 90,
  ),
);
const button = circle(HALF, HALF, 13, '#b9793a') + circle(HALF, HALF - 2, 10, '#d9a05c');

/** A seat cushion, beige and round. One could take it for something else. */
const cushion = drawn('cushion', SIZE, SIZE, tassel, round, sewn, button);
const footprint = drawn('footprint', SIZE, SIZE, paw);
const crumbs = row(7, (i) =>
  circle(136 + scattered(i) * 44, 20 + scattered(i, 2) * 50, 4 + scattered(i, 3) * 3, '#c98f4a'),
);
const bite = circle(172, 30, 34, '#000') + circle(140, 12, 24, '#000') + circle(186, 70, 22, '#000');
const bitten: Picture = drawn(
  'biscuit',
  SIZE,
  SIZE,
  `<mask id="bitten">${box(0, 0, SIZE, SIZE, '#fff')}${bite}</mask><g mask="url(#bitten)">${round}${paw}</g>`,
  crumbs,
);

const bucket = drawn(
  'bucket',
  170,
  190,
  line('M22 60Q85 -30 148 60', colours.grey, 9),
  shape('M16 56H154L138 176Q85 196 32 176Z', '#2b93c7'),
  shape('M16 56H140L126 180Q80 192 32 176Z', colours.cool),
  oval(85, 56, 69, 17, '#2b93c7'),
  oval(85, 58, 58, 11, '#4b5f73'),
  box(30, 96, 12, 60, tint(colours.cool, 0.5), 6),
);
/** The fish is painted on. */
const dish = drawn(
  'dish',
  200,
  200,
  circle(100, 104, 94, '#c9d6de'),
  circle(100, 98, 94, '#ffffff'),
  circle(100, 98, 66, '#e6f0f5'),
  placed(fish, 100, 98, 96),
);

const cushionNode = picture('cushion', cushion, { x: 225, y: -150 });
const footprintNode = picture('footprint', footprint, { x: -60, y: -400 });
const dishNode = picture('dish', dish, { x: -235, y: 200, width: 180 });
const clockNode = picture('clock', clockPicture(3, 0), { x: 235, y: 200, width: 170 });
const bucketNode = picture('bucket', bucket, { x: -240, y: -150 });
/** Whose feet those are. */
const guest = boy(
  'guest',
  {
    face: bear,
    shirt: colours.green,
    arms: 'hips',
    hair: undefined,
    skin: FUR,
    trousers: colours.navy,
    shoes: FUR,
  },
  { y: 10, scale: 1.15 },
);

export default level({
  words,
  scene: [
    room({ window: 'none', wall: '#ffe2c4', pattern: 'dots', floor: '#9dbdc6', horizon: 0 }),
    guest,
    dishNode,
    clockNode,
    bucketNode,
    cushionNode,
    footprintNode,
  ],
  rules: [
    Level271,
    {
      dish: dishNode,
      cushion: cushionNode,
      footprint: footprintNode,
      clock: clockNode,
      bucket: bucketNode,
      biscuit: cushionNode.get(Sprite),
      bitten,
      biteSound: eat,
      guest,
    },
  ],
});
