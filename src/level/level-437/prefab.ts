import amazed from 'noto:astonished-face';
import crown from 'noto:crown';
import sneaky from 'noto:dog-face';
import doubtful from 'noto:face-with-raised-eyebrow';
import caught from 'noto:grimacing-face';
import newspaper from 'noto:newspaper';
import reading from 'noto:relieved-face';
import { level } from '../../component/level';
import {
  alert,
  bookCover,
  FACE,
  Level_435,
  sittingBody,
  unravelling,
  yarnBall,
} from '../../component/loose-thread';
import { ClipPlayer, clip, Figure, node, picture, use } from '../../engine';
import { hall, officer, thief } from '../../look';
import { bone, coffin, handsOff, LINEN, narrow, slit, wide } from './pictures';
import words from './words';

const FUR = '#d99a5b';

// ---- The guard -----------------------------------------------------------------------------------------

const POST = { x: 236, y: -170, scale: 1.05 };
const busy = officer('busy', { face: reading, arms: 'hold', holds: newspaper, holdsWidth: 140 }, POST);
const looking = officer('looking', { face: doubtful, arms: 'hips' }, { ...POST, active: false });
const surprised = picture('alert', alert, { x: POST.x, y: 130, width: 56, opacity: 0 });

// ---- The mummy, and who unwinds it ---------------------------------------------------------------------

const MUMMY = { x: -10, y: -62 };
const wound = thief('wound', { face: caught, arms: 'crossed' }, MUMMY);
const STRIPS = 12;
/** The strip through which he looks, and the narrow ones at his feet and on his head. */
const EYES = 8;
const NARROW = [0, 1, 11];
const rows = Array.from({ length: STRIPS }, (_, i) => ({
  frame: i === EYES ? slit : NARROW.includes(i) ? narrow : wide,
  x: MUMMY.x,
  y: MUMMY.y - 165 + i * 33,
  width: NARROW.includes(i) ? 130 : 170,
}));

const DOG = { x: -240, y: -436 };
const dog = [
  picture('dog', sittingBody(FUR, '#f7dcb4'), { ...DOG, width: 190 }),
  picture('face', sneaky, { x: DOG.x, y: DOG.y + FACE, width: 166 }),
];
const BALL = { x: DOG.x + 176, y: DOG.y - 56, width: 176 };
const linen = unravelling({
  rows,
  colour: LINEN,
  paw: { x: DOG.x + 44, y: DOG.y + 20 },
  fur: FUR,
  ball: BALL,
  thickness: 15,
  seconds: 8,
  thief: dog,
});
const book = picture('book', bookCover('#4f9a94', bone), { x: DOG.x + 8, y: DOG.y + 36, width: 216 });
const touchArea = node('thread-end', { x: -160, y: -210, width: 430, height: 740 });

/** So that is where the crown was. */
const finale = node('finale', { active: false }, [
  thief('unmasked', { face: caught, arms: 'up', holds: crown, holdsWidth: 104 }, MUMMY),
  picture('allOfIt', yarnBall(LINEN), BALL),
  ...dog,
]);
const undone = clip('undone', 0.8, {
  finale: { active: { 0: true } },
  wound: { active: { 0: false } },
  book: { opacity: { 0: 0 } },
  'finale/unmasked': { y: { 0: MUMMY.y, 0.15: [MUMMY.y + 30, 'quadOut'], 0.35: [MUMMY.y, 'quadIn'] } },
  'looking/face': { frame: { 0: amazed } },
});

export default level({
  words,
  scene: [
    hall({ horizon: -250, wall: '#b9d0c4', floor: '#8fae9f' }),
    picture('coffin', coffin, { x: MUMMY.x, y: MUMMY.y - 8 }),
    picture('handsOff', handsOff, { x: -270, y: 170, width: 130 }),
    wound,
    busy,
    looking,
    linen,
    finale,
    book,
    surprised,
    touchArea,
  ],
  mark: { x: 226, y: -480 },
  rules: [
    Level_435,
    {
      touchNode: touchArea,
      girl0Node: busy,
      girl1Node: looking,
      surprised,
      sp: linen.get(Figure),
      bookNode: book,
    },
  ],
  with: [use(ClipPlayer, { clips: [undone] })],
});
