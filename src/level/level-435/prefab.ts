import delighted from 'noto:cat-with-tears-of-joy';
import sneaky from 'noto:cat-with-wry-smile';
import doubtful from 'noto:face-with-raised-eyebrow';
import startled from 'noto:flushed-face';
import newspaper from 'noto:newspaper';
import reading from 'noto:relieved-face';
import { level } from '../../component/level';
import {
  alert,
  bookCover,
  FACE,
  Level_435,
  sittingBody,
  stitches,
  unravelling,
  yarnBall,
} from '../../component/loose-thread';
import { ClipPlayer, clip, Figure, node, picture, use } from '../../engine';
import { circle, colours, drawn, granny, line, room, shade, sofa, tint } from '../../look';
import words from './words';

const WOOL = colours.pink;
const FUR = '#ffb52e';
const KITTEN = { x: -238, y: -424 };

// ---- Granny in her chair -------------------------------------------------------------------------------

const CHAIR = { x: 186, y: -200 };
const SEATED = { x: CHAIR.x, y: CHAIR.y + 76, scale: 1.25 };
const busy = granny(
  'busy',
  { face: reading, legs: 'sit', arms: 'hold', holds: newspaper, holdsWidth: 150 },
  SEATED,
);
const looking = granny(
  'looking',
  { face: doubtful, legs: 'sit', arms: 'hips' },
  { ...SEATED, active: false },
);
const surprised = picture('alert', alert, { x: CHAIR.x - 100, y: 150, width: 56, opacity: 0 });

// ---- The scarf, and who undoes it ----------------------------------------------------------------------

const HOOK = { x: -60, y: 226 };
const ROW = 40;
const rows = Array.from({ length: 10 }, (_, i) => ({
  frame: stitches(i % 2 ? 'pale' : 'pink', i % 2 ? tint(WOOL, 0.35) : WOOL),
  x: HOOK.x,
  y: HOOK.y - 30 - (9 - i) * (ROW - 2),
  width: 104,
}));
const hook = drawn(
  'hook',
  130,
  60,
  circle(65, 24, 22, colours.wood),
  line('M65 24V40Q65 52 50 48', shade(shade(colours.wood)), 9),
);

const kitten = (face: typeof sneaky) => [
  picture('kitten', sittingBody(FUR, '#ffe3a8'), { ...KITTEN, width: 190 }),
  picture('face', face, { x: KITTEN.x, y: KITTEN.y + FACE, width: 166 }),
];
const scarf = unravelling({
  rows,
  colour: WOOL,
  paw: { x: KITTEN.x + 44, y: KITTEN.y + 20 },
  fur: FUR,
  ball: { x: KITTEN.x + 180, y: KITTEN.y - 50, width: 170 },
  seconds: 7,
  thief: kitten(sneaky),
});
const book = picture('book', bookCover(colours.blue, circle(148, 74, 22, colours.yellow)), {
  x: KITTEN.x + 8,
  y: KITTEN.y + 36,
  width: 216,
});
const touchArea = node('thread-end', { x: -180, y: -210, width: 390, height: 740 });

/** On top of all that was a scarf. */
const finale = node('finale', { active: false }, [
  picture('allOfIt', yarnBall(WOOL), { x: KITTEN.x + 180, y: KITTEN.y - 50, width: 170 }),
  ...kitten(delighted),
]);
const undone = clip('undone', 0.8, {
  finale: { active: { 0: true } },
  'finale/face': { angle: { 0: 0, 0.2: 8, 0.4: -8, 0.6: 8, 0.8: 0 } },
  'looking/face': { frame: { 0: startled } },
});

export default level({
  words,
  scene: [
    room({
      horizon: -290,
      wall: '#f2cfd0',
      pattern: 'dots',
      floor: '#b9835a',
      window: 'none',
      rug: '#8f6fb0',
    }),
    picture('chair', sofa('#4f9a94', 330), CHAIR),
    busy,
    looking,
    picture('hook', hook, { ...HOOK, width: 110 }),
    scarf,
    finale,
    book,
    surprised,
    touchArea,
  ],
  mark: { x: 215, y: -490 },
  rules: [
    Level_435,
    {
      touchNode: touchArea,
      girl0Node: busy,
      girl1Node: looking,
      surprised,
      sp: scarf.get(Figure),
      bookNode: book,
    },
  ],
  with: [use(ClipPlayer, { clips: [undone] })],
});
