/*
 * Builds the forest scene with the dragon, its flame, the girl and the things to drag, and wires
 * them to Level_458. The play has two steps: the marshmallow goes to her hand, which wakes the
 * skewer, the drool and an unseen roast, and then the roast goes to the dragon. Several lists are
 * read by position there, so their order is part of the contract.
 */
import droplet from 'noto:droplet';
import afraid from 'noto:fearful-face';
import fire from 'noto:fire';
import extinguisher from 'noto:fire-extinguisher';
import happy from 'noto:grinning-face-with-smiling-eyes';
import shield from 'noto:shield';
import hopeful from 'noto:slightly-smiling-face';
import pistol from 'noto:water-pistol';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { colours, forest, girl, partOf, says } from '../../look';
import { Level_458 } from './level';
import { fedDragon, hungryDragon, marshmallow, skewer, sword } from './pictures';
import words from './words';

const HER = { x: -205, y: -170, scale: 1.1 };
/** The middle of what she holds. */
const GRIP = { x: -90, y: -100 };
/** Drips from its mouth at the sight of something toasted. */
const drool = picture('drool', droplet, { x: -84, y: -14, width: 44, active: false });
/**
 * The drool is its child, so it moves with the dragon, and the winning clip reaches it as
 * dragon/drool.
 */
const dragon = picture('dragon', hungryDragon, { x: 170, y: -30, width: 390 }, [drool]);
const her = girl(
  'girl',
  {
    face: afraid,
    arms: ['hips', 'reach'],
    shirt: colours.steel,
    skirt: colours.steel,
    detail: 'belt',
    hat: 'helmet',
    hatColour: colours.grey,
  },
  HER,
);
/** She takes what comes near her, her sword or the flame before it. */
const hand = node('hand', GRIP);
/**
 * Bare first, loaded second: the level unpacks them in that order. Both have the same place, width
 * and angle, so the exchange looks like one sword.
 */
const weapons = [
  picture('sword', sword, { ...GRIP, width: 62, angle: -14 }),
  picture('skewer', skewer, { ...GRIP, width: 62, angle: -14, active: false }),
];
/**
 * The index decides the taker: 0 is for her hand, 1 for the dragon. The roast starts at GRIP, 269
 * from the dragon's centre, so letting it go where it lies is not within the 150 that counts as
 * given.
 */
const items = [
  picture('marshmallow', marshmallow, { x: 90, y: -470, width: 116 }),
  // Over the skewer that she holds: to be taken by its handle, too.
  picture('roast', skewer, {
    ...GRIP,
    width: 100,
    height: 244,
    angle: -14,
    opacity: 0,
    active: false,
  }),
];
/**
 * Placed at -270, -90 and 270, which leaves 90 for the marshmallow: the four make one even row
 * with steps of 180.
 */
const goods = node('goods', {}, [
  picture('0', shield, { x: -270, y: -470, width: 124 }),
  picture('1', pistol, { x: -90, y: -472, width: 130 }),
  picture('2', extinguisher, { x: 270, y: -470, width: 124 }),
]);
/**
 * Shown when the untoasted marshmallow is let go over the dragon and out of reach of her hand.
 */
const refusal = says(
  'refusal',
  words.raw.zh,
  { x: 90, y: 250, active: false },
  { width: 340, height: 96, tail: 'right' },
);
/**
 * Ends on the values it starts with, scale 0.9 and angle 66, so a repeat joins without a jump.
 */
const flickers = clip(
  'flickers',
  0.5,
  { '.': { scale: { 0: 0.9, 0.25: 1.1, 0.5: 0.9 }, angle: { 0: 66, 0.25: 74, 0.5: 66 } } },
  0,
);
const flame = picture('flame', fire, {
  x: -34,
  y: -40,
  width: 130,
  angle: 70,
  with: [playing(flickers)],
});
/**
 * The girl's face changes a second time here: the level made it hopeful when the sweet went on,
 * and this makes it happy. The flame is gone by 0.2 and the drool at once, before the dragon's
 * bounce reaches its height at 0.35.
 */
const fed = clip('fed', 0.9, {
  flame: { opacity: { 0: 255, 0.2: 0 } },
  'dragon/drool': { opacity: { 0: 0 } },
  'girl/face': { frame: { 0: happy } },
  dragon: {
    scaleY: { 0: 1, 0.15: 0.94, 0.35: [1.04, 'backOut'], 0.6: 1 },
    angle: { 0: 0, 0.4: 4, 0.7: -3, 0.9: 0 },
  },
});

export default level({
  words,
  scene: [forest({ horizon: -120 }), dragon, flame, her, ...weapons, hand, goods, ...items, refusal],
  base: { looseNode: goods },
  mark: { x: 0, y: 210 },
  rules: [
    Level_458,
    {
      items,
      hand,
      roles: [dragon],
      drool,
      weapons,
      face: partOf(her),
      faceFrame: hopeful,
      roleFrame: fedDragon,
      refusal,
    },
  ],
  atTheWin: fed,
});
