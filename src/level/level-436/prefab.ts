import busStop from 'noto:bus-stop';
import sneaky from 'noto:monkey-face';
import innocent from 'noto:see-no-evil-monkey';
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
import { colours, oval, shade, snow } from '../../look';
import { giraffe, NECK, shocked, waiting, watching } from './pictures';
import words from './words';

const WOOL = '#3fa58a';
const FUR = '#b08862';

// ---- A lady who waits for her bus ----------------------------------------------------------------------

const HER = { x: 70, y: -190 };
const HEAD = { x: HER.x + NECK.x + 24, y: HER.y + NECK.top + 64 };
const busy = picture('busy', waiting, { ...HEAD, width: 220 });
const looking = picture('looking', watching, {
  ...HEAD,
  x: HEAD.x - 48,
  width: 200,
  scaleX: -1,
  active: false,
});
const surprised = picture('alert', alert, { x: HEAD.x - 180, y: 190, width: 56, opacity: 0 });

// ---- Her scarf, and who undoes it ----------------------------------------------------------------------

const RINGS = 8;
const rows = Array.from({ length: RINGS }, (_, i) => ({
  frame: stitches(i % 2 ? 'ring-white' : 'ring', i % 2 ? '#fff1d6' : WOOL, 120, 44),
  x: HER.x + NECK.x,
  y: HER.y + NECK.bottom + 22 + i * 39,
  width: 128,
}));

const MONKEY = { x: -236, y: -436 };
const monkey = (face: typeof sneaky) => [
  picture('monkey', sittingBody(FUR, '#e8cba6'), { ...MONKEY, width: 190 }),
  picture('face', face, { x: MONKEY.x, y: MONKEY.y + FACE, width: 166 }),
];
const BALL = { x: MONKEY.x + 176, y: MONKEY.y - 56, width: 180 };
const scarf = unravelling({
  rows,
  colour: WOOL,
  paw: { x: MONKEY.x + 44, y: MONKEY.y + 20 },
  fur: FUR,
  ball: BALL,
  seconds: 8,
  thief: monkey(sneaky),
});
const banana = oval(150, 74, 26, 12, colours.yellow) + oval(150, 68, 22, 8, shade(colours.red));
const book = picture('book', bookCover(colours.red, banana), {
  x: MONKEY.x + 8,
  y: MONKEY.y + 36,
  width: 216,
});
const touchArea = node('thread-end', { x: -150, y: -210, width: 430, height: 740 });

/** The monkey has seen nothing. */
const finale = node('finale', { active: false }, [
  picture('allOfIt', yarnBall(WOOL), BALL),
  ...monkey(innocent),
]);
const undone = clip('undone', 0.8, {
  finale: { active: { 0: true } },
  book: { opacity: { 0: 0 } },
  looking: {
    frame: { 0: shocked },
    y: { 0: HEAD.y, 0.15: [HEAD.y + 22, 'quadOut'], 0.35: [HEAD.y, 'quadIn'] },
  },
});

export default level({
  words,
  scene: [
    snow({ horizon: -60 }),
    picture('stop', busStop, { x: 262, y: -226, width: 236 }),
    picture('giraffe', giraffe, HER),
    busy,
    looking,
    scarf,
    finale,
    book,
    surprised,
    touchArea,
  ],
  mark: { x: 236, y: -470 },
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
