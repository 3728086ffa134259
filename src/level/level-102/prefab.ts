/*
 * Builds one room twice, dark with eyes looking out of it and bright with a party, and a broken
 * bulb to be put together in front. The party lies over the dark room at opacity 0, and the level
 * fades it in once the bulb is whole. At the same moment belongs the clip given as atTheWin, which
 * flickers the light and makes the friends jump up.
 */
import balloon from 'noto:balloon';
import cake from 'noto:birthday-cake';
import cat from 'noto:cat-face';
import dog from 'noto:dog-face';
import rabbit from 'noto:rabbit-face';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { pieces } from '../../component/picture-puzzle';
import { clip, node, picture, type Track, use } from '../../engine';
import { colours } from '../../look';
import { cheer, snap } from '../../sound';
import { Level_102 } from './level';
import { brightness, coldBulb, darkness, darkTable, eyes, foot, outlines, table, warmBulb } from './room';
import words from './words';

const BULB = { x: 0, y: -62 };
/** Where the shards float, from the middle of the bulb. Over the foot there is room to put it together. */
const FOUND = [
  { x: -220, y: 250 },
  { x: 235, y: -150 },
  { x: 0, y: 232 },
  { x: -236, y: 24 },
  { x: 222, y: 262 },
  { x: 235, y: 60 },
];
/** The middle of a table that reaches beyond the lower edge of tall phones. */
const TABLE = -730;

/** Who waits behind the table, and how high the eyes are in each face. */
const FRIENDS = [
  { name: 'cat', face: cat, x: -290, eyes: 2 },
  { name: 'rabbit', face: rabbit, x: -158, eyes: -12 },
  { name: 'dog', face: dog, x: 165, eyes: 4 },
];
/**
 * Both the eyes and the faces are placed from this height, so each face appears right behind its
 * pair of eyes.
 */
const HIDDEN = -352;

const shards = pieces('shards', coldBulb, outlines, FOUND, BULB);
const light = picture('light', warmBulb, { ...BULB, opacity: 0 });

/**
 * The faces come before the table, which therefore covers whatever of them reaches below its edge.
 * It stands at the same TABLE height as the dark one, so nothing shifts as the light comes on.
 */
const party = node('party', { opacity: 0 }, [
  picture('room', brightness),
  picture('balloon0', balloon, { x: -300, y: 60, width: 130, angle: 8 }),
  picture('balloon1', balloon, { x: 300, y: 20, width: 130, angle: -8 }),
  ...FRIENDS.map(({ name, face, x }) => picture(name, face, { x, y: HIDDEN, width: 136 })),
  picture('table', table, { y: TABLE }),
  picture('cake', cake, { x: 292, y: -325, width: 140 }),
]);

/**
 * Waits until the given time, leaps by 80 and settles 26 above the hiding place. For 0.3: still at
 * -352, up at -272 by 0.5, at rest at -326 by 0.7.
 */
const jump = (from: number): Track<number> => ({
  0: HIDDEN,
  [from]: HIDDEN,
  [from + 0.2]: [HIDDEN + 80, 'quadOut'],
  [from + 0.4]: [HIDDEN + 26, 'quadIn'],
});
/**
 * The friends start 0.1 seconds apart, and the last one lands at 0.5 + 0.4 = 0.9, the clip's full
 * length. The track paths contain the names from FRIENDS, so a renamed friend needs a new path
 * here.
 */
const surprise = clip('surprise', 0.9, {
  light: { opacity: { 0: 0, 0.15: 255, 0.22: 90, 0.3: 255 } },
  'party/cat': { y: jump(0.3) },
  'party/rabbit': { y: jump(0.4) },
  'party/dog': { y: jump(0.5) },
});

/**
 * Each friend's eyes value is renamed to high while the scene is built, since it would otherwise
 * hide the imported picture of the same name. For the rabbit it gives -352 - 12 = -364.
 */
export default level({
  words,
  scene: [
    picture('background', darkness),
    ...FRIENDS.map(({ name, x, eyes: high }) =>
      picture(`${name}Eyes`, eyes, { x, y: HIDDEN + high, width: 84, with: [use(FloatEffect)] }),
    ),
    picture('darkTable', darkTable, { y: TABLE }),
    party,
    picture('foot', foot, { y: -352 }),
    shards,
    light,
  ],
  prompt: { color: colours.paper },
  mark: { x: 0, y: -500 },
  rules: [Level_102, { puzzleCardParent: shards, bgNode: party, clickSound: snap, wholeSound: cheer }],
  atTheWin: surprise,
});
