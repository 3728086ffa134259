import pointing from 'noto:backhand-index-pointing-up';
import broccoli from 'noto:broccoli';
import chocolate from 'noto:chocolate-bar';
import coffee from 'noto:hot-beverage';
import knifePicture from 'noto:kitchen-knife';
import olive from 'noto:olive';
import pill from 'noto:pill';
import heartPicture from 'noto:red-heart';
import tea from 'noto:teacup-without-handle';
import { level } from '../../component/level';
import { clip, Figure, mask, node, picture, use } from '../../engine';
import { at, box, circle, drawn, paper, row, shape } from '../../look';
import { zip } from '../../sound';
import { Level1059 } from './level';
import {
  arrows,
  bitterMelon,
  dashes,
  faces,
  OPENING,
  opening,
  seam,
  startMark,
  sweetMelon,
  tongs,
  zipHandle,
} from './patient';
import words from './words';

/** The upper end of the cut. */
const TOP = -25;
const MIDDLE = TOP - OPENING.height / 2;
const BOTTOM = TOP - OPENING.height;

// ---- The bed -------------------------------------------------------------------------------------------

const bed = drawn(
  'bed',
  500,
  1100,
  box(0, 12, 500, 1088, '#8fb4c9', 60),
  box(0, 0, 500, 1088, '#ffffff', 60),
  box(60, 40, 380, 210, '#dbeaf3', 60),
  box(60, 32, 380, 204, '#eef6fb', 60),
);
const blanket = drawn(
  'blanket',
  500,
  420,
  box(0, 0, 500, 420, '#f59a8c', 36),
  row(6, (i) => box(0, 104 + i * 56, 500, 26, '#f8ada0')),
  box(0, 0, 500, 74, '#ffd9cf', 36),
);
/** A kidney dish, for tools that have done their work. */
const BEAN = 'M52 10Q95 30 138 10Q190 4 186 58Q180 112 95 114Q10 112 4 58Q0 4 52 10Z';
const dish = drawn(
  'dish',
  190,
  126,
  at(0, 8, shape(BEAN, '#7f99a5')),
  shape(BEAN, '#e3edf1'),
  at(95, 60, at(-95, -60, shape(BEAN, '#bccdd6')), 0.82),
);

// ---- The patient ---------------------------------------------------------------------------------------

const feels = (frame: keyof typeof faces, length: number, swing: number) =>
  ({
    face: {
      frame: { 0: faces[frame] },
      angle: { 0: -swing, [length / 2]: [swing, 'sineInOut'], [length]: [-swing, 'sineInOut'] },
    },
  }) as const;
const patient = node(
  'patient',
  {
    y: -110,
    with: [
      use(Figure, {
        clips: [
          clip('1', 2, feels('bitter', 2, 2), 0),
          clip('2', 0.3, feels('tickled', 0.3, 4), 0),
          clip('3', 2, feels('relieved', 2, 2), 0),
          clip('4', 1, { ...feels('sweet', 1, 6), melon: { frame: { 0: sweetMelon } } }, 0),
        ],
      }),
    ],
  },
  [picture('melon', bitterMelon), picture('face', faces.bitter, { y: 208 })],
);

const wobble = (length: number, more: number) =>
  ({
    opening: { scaleX: { 0: 1, [length / 2]: [1 + more, 'sineInOut'], [length]: [1, 'sineInOut'] } },
  }) as const;
const cutOpen = picture('opening', opening, { anchorY: 1 });
const belly = node(
  'belly',
  {
    y: TOP,
    with: [
      use(Figure, {
        clips: [
          clip('1', 1, wobble(1, 0.08), 0),
          clip('2', 0.6, wobble(0.6, 0.12)),
          clip('3', 1, wobble(1, 0.06)),
          clip('5', 2.4, { ...wobble(2.4, 0.06), seam: { active: { 0: true } } }),
        ],
      }),
    ],
  },
  [picture('seam', seam, { anchorY: 1, active: false }), cutOpen],
);

// ---- What one touches ----------------------------------------------------------------------------------

const knife = node('knife', { x: 262, y: -60, width: 200, height: 200 }, [
  // Long enough that the cut ends before the blade has left it.
  node('tip', { x: -92, y: -80, width: 60, height: 120 }),
  picture('blade', knifePicture, { width: 210, scaleX: -1 }),
]);
const tool = node('tongs', { x: -272, y: -440, width: 210, height: 210, scale: 0.76 }, [
  node('tip', { x: 88, y: 88, width: 60, height: 60 }),
  picture('arms', tongs, { angle: -45 }),
]);
/** All that is bitter. */
const inside = (
  [
    [coffee, -8, -70],
    [chocolate, -38, -138],
    [tea, 40, -128],
    [pill, -34, -208],
    [broccoli, 38, -200],
    [olive, 2, -268],
  ] as const
).map(([frame, x, y], index) =>
  picture(`bitter${index}`, frame, { x, y: TOP + y, width: 72, active: false }),
);
const cursor = picture('cursor', startMark, { y: TOP });
const edge = node('edge', { y: MIDDLE, width: 130, height: OPENING.height });

const line = node('line', { y: BOTTOM, width: 60, height: OPENING.height, anchorY: 0, with: [mask()] }, [
  picture('dashes', dashes, { y: OPENING.height / 2 + 55 }),
  picture('arrows', arrows, { y: OPENING.height / 2 + 55 }),
]);
const hand = node('hand', { x: 10, y: BOTTOM, active: false }, [
  picture('trail', drawn('trail', 60, 60, circle(30, 30, 28, 'rgba(255,255,255,.7)')), { x: -10, y: -30 }),
  picture('finger', pointing, { x: 14, y: -110, width: 110 }),
]);
const heartBox = node('heartBox', { y: -60 });
const heart = picture('heart', heartPicture, { width: 80, active: false });

export default level({
  words,
  scene: [
    paper({ colour: '#a9dcd6', pattern: 'crosses' }),
    picture('bed', bed, { y: -260 }),
    picture('dish', dish, { x: -272, y: 258 }),
    picture('dish', dish, { x: 272, y: 258 }),
    patient,
    belly,
    edge,
    ...inside,
    line,
    picture('blanket', blanket, { y: -600 }),
    cursor,
    tool,
    knife,
    hand,
    heartBox,
    heart,
  ],
  rules: [
    Level1059,
    {
      bagArray: [knife, tool, ...inside, cursor, edge],
      bodyAnim: patient.get(Figure),
      tummyAnim: belly.get(Figure),
      opening: cutOpen,
      heartBox,
      heart,
      hand,
      line,
      handle: zipHandle,
      closed: zip,
    },
  ],
});
