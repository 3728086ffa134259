/*
 * Sets up the scene of the ticklish peacock and joins it to Level_239. The feathers are placed
 * here as they stand in the open tail; the rule class reads their angles on loading, folds them to
 * zero and opens them in step with the rubbing. At the win it plays 'yes_01' on the lady, and a
 * second later the level's own clip, which changes the peacock and shows the hearts.
 */
import clown from 'noto:clown-face';
import disguised from 'noto:disguised-face';
import squinting from 'noto:squinting-face-with-tongue';
import upsideDown from 'noto:upside-down-face';
import winking from 'noto:winking-face-with-tongue';
import zany from 'noto:zany-face';
import { hops } from '../../component/cheer';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { ClipPlayer, clip, Figure, node, picture, use } from '../../engine';
import { meadow } from '../../look';
import { feather, peacocks, peahens } from './birds';
import { Level_239 } from './level';
import words from './words';

/** The feathers open round this place. */
const TAIL = { x: 0, y: -190 };
/**
 * Twelve feathers have eleven gaps of 178 / 11, about 16.2 degrees, and run from 89 down to -89.
 * Their anchor sits 2 percent above the lower edge, so they turn about the foot of the quill.
 */
const COUNT = 12;
/** From the first feather to the last, in degrees. */
const SPREAD = 178;

/**
 * Six faces for eleven feathers: numbers 0 to 5 get one each, and 6 to 10 begin again with the
 * first five.
 */
const faces = [zany, winking, clown, squinting, upsideDown, disguised];
// The shut tail shows its last feather only: an ordinary one.
const feathers = Array.from({ length: COUNT }, (_, index) =>
  picture(`feather${index}`, feather(index === COUNT - 1 ? undefined : faces[index % faces.length]), {
    anchorY: 0.02,
    width: 118,
    angle: SPREAD / 2 - (index * SPREAD) / (COUNT - 1),
  }),
);
/**
 * Level_239 takes every child of this node for a feather and turns it, so nothing else may be put
 * in here. The order counts as well: the last child is the foremost one.
 */
const tail = node('tail', TAIL, feathers);

/**
 * Both the picture and the hops of the final clip use this height, so he jumps from where he
 * stands.
 */
const PEACOCK = -230;
const LADY = { x: 240, y: -420 };
const waits = clip(
  'waits',
  2.4,
  { '.': { scaleY: { 0: 1, 1.2: [0.97, 'sineInOut'], 2.4: [1, 'sineInOut'] } } },
  0,
);
/**
 * The heights are absolute, hence LADY.y in each key. She shakes between 9 and -9 degrees, then
 * less, and hops twice by 14 units.
 */
const laughs = clip('yes_01', 1.2, {
  '.': {
    frame: { 0: peahens.laughing },
    angle: { 0: 0, 0.15: 9, 0.3: -9, 0.45: 9, 0.6: -9, 0.75: 7, 0.9: -7, 1.2: 0 },
    y: { 0: LADY.y, 0.15: LADY.y + 14, 0.3: LADY.y, 0.45: LADY.y + 14, 0.6: LADY.y, 1.2: LADY.y },
  },
});
const lady = picture('lady', peahens.bored, {
  ...LADY,
  width: 220,
  with: [use(Figure, { clips: [waits, laughs] })],
});

/**
 * The keys are names of nodes in the scene below. The hearts start inactive, and this clip is what
 * switches them on.
 */
const success = clip('success', 0.6, {
  peacock: { frame: { 0: peacocks.proud }, y: { ...hops(PEACOCK, 24) } },
  love: { active: { 0: true } },
});

export default level({
  words,
  scene: [
    meadow({ horizon: -120, sky: '#ffe0b5', grass: '#eac27a', trees: 'none', flowers: false, sun: 'left' }),
    tail,
    picture('peacock', peacocks.nervous, { y: PEACOCK, width: 230 }),
    lady,
    hearts('love', { width: 200, rise: 170, size: 70 }, { x: 120, y: -290, active: false }),
  ],
  mark: { x: -220, y: -440 },
  rules: [Level_239, { feathersParentNode: tail, roleDragon: lady.get(Figure) }],
  with: [use(ClipPlayer, { clips: [success] })],
});
