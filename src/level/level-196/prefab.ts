/*
 * Builds the night scene of level 196 and the clip that plays at the win. The meteor exists twice:
 * as a child of the sky, which is pulled along with it, and as `guest`, a node of the scene that
 * can fall on its own. The rules only drag the sky and bring it to its last place; then `parted`
 * swaps the two, drops the guest between the couple and pushes them aside. The places are
 * constants because nodes and clip must agree on them.
 */
import anger from 'noto:anger-symbol';
import shocked from 'noto:astonished-face';
import brokenHeart from 'noto:broken-heart';
import annoyed from 'noto:face-with-rolling-eyes';
import dreamy from 'noto:smiling-face-with-heart-eyes';
import charmed from 'noto:smiling-face-with-hearts';
import telescope from 'noto:telescope';
import sulking from 'noto:unamused-face';
import wave from 'noto:waving-hand';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { button, clip, Figure, type NodeData, node, picture, type Track, use } from '../../engine';
import { basket, colours, man, woman } from '../../look';
import { crash } from '../../sound';
import { Level_196 } from './level';
import { bench, blanket, hillTop, shootingStar, sky, stone, tail, tent } from './pictures';
import words from './words';

/** The middle of the bench, where the stone will sit. */
const SEAT = { x: 45, y: -205 };
/** The couple's height, and how far each sits from the middle: at first, and then. */
const [HEIGHT, NEAR, APART] = [-180, 140, 190];
/** The meteor in the sky, and where that is when the sky has been pulled over the bench. */
const METEOR = { x: -140, y: 128 };
/**
 * The meteor's -140 plus the 135 at which the rules bring the sky to rest. If either changes, this
 * must too, or the meteor jumps when the guest takes its place.
 */
const OVERHEAD = { x: -5, y: 128 };

// ---- The sky -------------------------------------------------------------------------------------------

const burning = (name: string, body: NodeData, place: { x: number; y: number; active?: boolean }) =>
  node(name, { ...place, width: 170, height: 220 }, [picture('tail', tail, { x: -14, y: 56 }), body]);

/**
 * One flight lasts 0.7 seconds. It fades in and out, so the star isn't seen jumping back to its
 * start.
 */
const flies = (from: number, x: number, y: number) => ({
  x: { [from]: x, [from + 0.7]: x + 60 },
  y: { [from]: y, [from + 0.7]: y - 200 },
  opacity: { [from]: 0, [from + 0.15]: 255, [from + 0.45]: 255, [from + 0.7]: 0 },
});
/**
 * The last star sets off at 2.4 and is gone by 3.1, just inside the 3.2 of the clip.
 */
const shower = clip(
  'shower',
  3.2,
  {
    star0: flies(0, -300, 330),
    star1: flies(0.9, 130, 300),
    star2: flies(1.7, 400, 260),
    star3: flies(2.4, 20, 250),
  },
  0,
);
/**
 * At -120 the sky has about 17 to go to the left, and must come 84 to the right before it moves by
 * itself. The meteor is a child, so it keeps its place among the stars.
 */
const bg = picture('sky', sky, { x: -120 }, [
  node(
    'shower',
    { with: [use(Figure, { clips: [shower] })] },
    [0, 1, 2, 3].map((index) => picture(`star${index}`, shootingStar, { opacity: 0 })),
  ),
  burning('meteor', picture('face', stone, { width: 150 }), METEOR),
]);

// ---- The two on the bench ------------------------------------------------------------------------------

const sitting = { scale: 1.26, y: HEIGHT, with: [button({ pressScale: 1.03 })] };
const him = man(
  'him',
  { face: dreamy, legs: 'sit', arms: ['hang', 'reach'], shirt: colours.warm, trousers: '#5b7aa6' },
  { ...sitting, x: SEAT.x - NEAR },
);
const her = woman(
  'her',
  { face: charmed, legs: 'sit', arms: ['reach', 'hang'], shirt: colours.pink, skirt: colours.pink },
  { ...sitting, x: SEAT.x + NEAR },
);

/**
 * The floating belongs to the body inside the guest, whose own x and y are driven by the clip. It
 * stays off until the rules switch it on at the win.
 */
const floating = picture('body', stone, {
  width: 150,
  with: [use(FloatEffect, { enabled: false, delayRand: 0 })],
});
const guest = burning('guest', floating, { ...OVERHEAD, active: false });

/**
 * Placed by APART and not by NEAR, since they belong to the couple after the push. The rules hide
 * them at the start and show them half a second into the win.
 */
const emojis = [
  picture('anger', anger, { x: SEAT.x - APART - 62, y: 48, width: 80 }),
  picture('brokenHeart', brokenHeart, { x: SEAT.x + APART + 4, y: 74, width: 92 }),
  picture('hello', wave, { x: SEAT.x + 6, y: -72, width: 92 }),
];

/** Seconds from the fall to the landing. */
const LANDS = 0.3;
/**
 * For him, with -1, x goes from -95 to -145; for her from 185 to 235. The first key is where they
 * already sit, so nothing jumps at the landing.
 */
const aside = (side: 1 | -1): Track<number> => ({
  [LANDS]: SEAT.x + side * NEAR,
  0.55: [SEAT.x + side * APART, 'backOut'],
});
/**
 * Meteor and guest change places at 0, in the same spot. The guest lands at 0.3, bounces up by 26
 * and rests at 0.54, while its fire goes out and the two lean away and straighten up again.
 */
const parted = clip('parted', 1.1, {
  'sky/meteor': { active: { 0: false } },
  guest: {
    active: { 0: true },
    x: { 0: OVERHEAD.x, [LANDS]: [SEAT.x, 'quadIn'] },
    y: {
      0: OVERHEAD.y,
      [LANDS]: [SEAT.y, 'quadIn'],
      0.42: [SEAT.y + 26, 'quadOut'],
      0.54: [SEAT.y, 'quadIn'],
    },
  },
  'guest/tail': { opacity: { [LANDS]: 255, 0.5: 0 } },
  him: { x: aside(-1), angle: { [LANDS]: 0, 0.4: 9, 0.6: 0 } },
  her: { x: aside(1), angle: { [LANDS]: 0, 0.4: -9, 0.6: 0 } },
  'him/face': { frame: { 0: shocked, 1.1: sulking } },
  'her/face': { frame: { 0: shocked, 1.1: annoyed } },
});

/**
 * The seat of the bench is at -277 + 118 - 122 = -281, and the stone, 150 high around -205,
 * reaches down to -280: so it sits. Guest and emojis come after the couple, to be drawn over them.
 */
export default level({
  words,
  scene: [
    bg,
    picture('hill', hillTop, { y: -20, anchorY: 1 }),
    picture('tent', tent, { x: -292, y: -92, width: 130 }),
    picture('bench', bench, { x: SEAT.x, y: SEAT.y - 72 }),
    picture('blanket', blanket, { x: 130, y: -490 }),
    picture('basket', basket(), { x: 60, y: -438, width: 130 }),
    picture('telescope', telescope, { x: 215, y: -436, width: 130 }),
    him,
    her,
    guest,
    ...emojis,
  ],
  mark: { x: -230, y: -470 },
  prompt: { color: colours.paper },
  rules: [Level_196, { bg, stoneEff: floating.get(FloatEffect), weiSound: crash, emojis }],
  clicks: { onClickSound: [him, her] },
  atTheWin: parted,
});
