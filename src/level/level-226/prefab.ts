/*
 * Assembles the mole game: onlookers, burrow, three holes, and one masked window in which the
 * single mole appears. WhackAMole gets the window and the holes to move the mole about; Level_226
 * gets the lids, the flag and the crying face for the catch. Holes and lids both come from HOLES
 * in the same order, so one index means the same hole throughout.
 */
import cat from 'noto:cat-face';
import dog from 'noto:dog-face';
import surrender from 'noto:white-flag';
import { level } from '../../component/level';
import {
  eyesAt,
  faceOf,
  mole,
  moleCrying,
  mound,
  moundFront,
  onlooker,
  sitting,
  WhackAMole,
} from '../../component/whack-a-mole';
import { clip, mask, node, picture, playing, Sprite, use } from '../../engine';
import { hatPicture, meadow } from '../../look';
import { hit, pop } from '../../sound';
import { burrow, HOLES, lid } from './burrow';
import { Level_226 } from './level';
import words from './words';

/** Where the grass ends, and the middle of the mounds upon it. */
const GRASS = -128;
/**
 * Comes to -70, which puts WINDOW at -31.
 */
const MOUND = GRASS + 58;
/** The window over a hole begins in the hole. */
const WINDOW = MOUND + 39;

const dogEyes = eyesAt(-24, 24, 10);
const catEyes = eyesAt(-27, 27, 6);
const onlookers = [
  onlooker('dog', -118, 62, sitting('#e2a667', '#fbe8cd'), faceOf(dog, dogEyes)),
  onlooker('cat', 118, 62, sitting('#ffb52b', '#fff1d4'), faceOf(cat, catEyes)),
];

/**
 * The touch area sits 45 above the mound, and the picture goes down by the same 45, so it is back
 * at MOUND, level with its front.
 */
const holes = HOLES.map((x, index) =>
  node(`hole${index}`, { x, y: MOUND + 45, width: 228, height: 250 }, [
    picture('mound', mound, { y: -45, width: 236 }),
  ]),
);
const fronts = HOLES.map((x, index) => picture(`front${index}`, moundFront, { x, y: MOUND, width: 236 }));

/** A finger on an empty hole puts it on. */
const lids = HOLES.map((x, index) => picture(`lid${index}`, lid, { x, y: MOUND + 50, active: false }));

/**
 * Begins and ends at -14 degrees, so a repeat joins without a jump.
 */
const waves = clip(
  'waves',
  0.5,
  { '.': { angle: { 0: -14, 0.25: [14, 'sineInOut'], 0.5: [-14, 'sineInOut'] } } },
  0,
);
/**
 * The low anchor makes it swing from near the foot of its pole. It stays hidden until the rules
 * show it at the catch.
 */
const flag = picture('flag', surrender, {
  x: 76,
  y: 18,
  width: 72,
  anchorY: 0.1,
  active: false,
  with: [playing(waves)],
});
const face = picture('mole', mole, { y: 32, width: 150 }, [
  ...eyesAt(-24, 24, 30),
  picture('helmet', hatPicture('helmet'), { y: 72, width: 158 }),
  flag,
]);
/**
 * About 45 of its height (0.136 * 330) lies below WINDOW, and the mask cuts off whatever of the
 * mole is outside.
 */
const itemMask = node(
  'window',
  { x: HOLES[0], y: WINDOW, width: 230, height: 330, anchorY: 0.136, with: [mask()] },
  [face],
);

/**
 * Only the first child of each onlooker's eye is handed over; the mole's own eyes are not among
 * them.
 */
const eyes = [...dogEyes, ...catEyes].map((eye) => eye.children[0]);
const game = node('game', { with: [use(WhackAMole, { eyes, itemMask, holes, changeHoleSound: pop })] });

/**
 * Several fingers are essential: two keep holes shut while a third taps the mole.
 */
export default level({
  words,
  scene: [
    meadow({ sky: '#ffdfe6', grass: '#9cc66a', horizon: 60, sun: 'left' }),
    ...onlookers,
    picture('burrow', burrow, { y: GRASS, anchorY: 1 }),
    ...holes,
    itemMask,
    ...fronts,
    ...lids,
    game,
  ],
  mark: { x: -45, y: 262 },
  severalFingers: true,
  rules: [
    Level_226,
    {
      whackamole: game.get(WhackAMole),
      face: face.get(Sprite),
      faceFrame: moleCrying,
      hitSound: hit,
      flag,
      lids,
    },
  ],
});
