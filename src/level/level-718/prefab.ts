/*
 * Builds a bedroom at night with a hole in the wall, through which wind and a snowflake blow
 * towards a freezing sleeper. Level_718 lets the painting be dragged, compares its box with the
 * first child of the hole, and on success swaps it for a copy already hanging there. Then the
 * draught gives way to the snoring sign and a clip changes the face.
 */
import calendar from 'noto:calendar';
import freezing from 'noto:cold-face';
import cow from 'noto:cow';
import wind from 'noto:dashing-away';
import snowflake from 'noto:snowflake';
import snoring from 'noto:zzz';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, playing, use } from '../../engine';
import {
  asleep,
  bed,
  bedroom,
  circle,
  clock,
  colours,
  drawn,
  framedPicture,
  shape,
  silhouette,
} from '../../look';
import { snore } from '../../sound';
import { Level_718 } from './level';
import words from './words';

const HOLE = { x: -60, y: 140 };
const broken = drawn(
  'broken-wall',
  170,
  170,
  shape(
    'M84 4L112 30L150 26L146 66L168 92L138 116L132 154L94 146L64 168L44 136L8 130L22 92L2 58L40 48L50 14Z',
    '#c9b3a0',
  ),
  shape(
    'M84 16L108 40L138 38L134 70L152 92L126 110L122 140L92 134L66 152L52 126L22 120L34 90L16 64L48 56L56 28Z',
    '#33407a',
  ),
  circle(60, 70, 4, '#ffffff') + circle(104, 62, 4, '#ffffff') + circle(86, 108, 5, '#ffffff'),
);
/**
 * Positions are relative to the hole. Both pictures are fully transparent at 0 and at 1.2 s, so
 * the jump back to the start is not seen when the clip begins again.
 */
const blows = clip(
  'blows',
  1.2,
  {
    wind: {
      x: { 0: -10, 1.2: -60 },
      y: { 0: -40, 1.2: -190 },
      opacity: { 0: 0, 0.3: 255, 0.9: 255, 1.2: 0 },
    },
    flake: {
      x: { 0: 20, 1.2: -10 },
      y: { 0: -40, 1.2: -230 },
      angle: { 0: 0, 1.2: 180 },
      opacity: { 0: 0, 0.3: 255, 0.9: 255, 1.2: 0 },
    },
  },
  0,
);
/**
 * The spot must stay the first child, since the level measures that one. It spans x -125 to 5, so
 * the painting, 260 wide, covers it sideways with its centre anywhere from -125 to 5. At x 60 its
 * left edge is at -70 and leaves a gap.
 */
const m2 = node('hole', { ...HOLE, with: [playing(blows)] }, [
  node('spot', { width: 130, height: 130 }),
  picture('wind', wind, { width: 110, scaleX: -1 }),
  picture('flake', snowflake, { width: 56 }),
]);
const painting = framedPicture(cow, colours.warm, 26);
const SIZE = 260;
const m1 = picture('painting', painting, { x: 235, y: 100, width: SIZE });
/**
 * Same picture and size as the draggable one, which is moved and turned to this place before the
 * two are exchanged, so the swap goes unnoticed.
 */
const m4 = picture('hung', painting, { ...HOLE, width: SIZE, angle: -5 });
const m3 = picture('zzz', silhouette(snoring, '#dfe6ff'), { x: 40, y: -60, width: 120 });
const face = picture('face', freezing, { x: -176, y: -204, width: 144, angle: 14 });
const goods = node('goods', {}, [
  picture('0', clock(11, 30, colours.cool), { x: -290, y: 190, width: 110 }),
  picture('1', calendar, { x: -285, y: 40, width: 96 }),
]);

const warms = clip('warms', 0.3, { face: { frame: { 0: asleep } } });

const ground = bedroom({ night: true, window: false, horizon: -230 });

export default level({
  words,
  scene: [
    ground,
    picture('broken', broken, { ...HOLE, width: 160 }),
    goods,
    m1,
    m4,
    picture('bed', bed(colours.blue, 600), { y: -290, width: 640 }),
    face,
    m2,
    m3,
  ],
  base: { bgNode: [ground], moveResetNode: goods },
  mark: { x: 0, y: -470 },
  rules: [Level_718, { m1, m2, m3, m4, sister_laugh: snore }],
  with: [use(ClipPlayer, { clips: [warms] })],
});
