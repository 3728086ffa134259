/*
 * Builds a canal with a ship stuck in it and hands the scene to level(). Places on the water are
 * reckoned along and across the canal by beside(), so they turn with COURSE. Level_459 gets the
 * nodes it works on through the rules, while the clip that widens the canal goes in as atTheWin.
 * Both groups of boats begin at the same places, so one can take over from the other without a
 * jump.
 */
import crane from 'noto:building-construction';
import cloud from 'noto:dashing-away';
import elephant from 'noto:elephant';
import palm from 'noto:palm-tree';
import tractor from 'noto:tractor';
import camel from 'noto:two-hump-camel';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, type Point, picture, playing, use } from '../../engine';
import { colours, says } from '../../look';
import { COURSE, Level_459 } from './level';
import { boat, canal, desert, freighter, ripples, wake } from './pictures';
import words from './words';

/** A point in the middle of the canal. */
const MIDDLE = { x: 0, y: -177 };
/**
 * Worked out once, in radians. With COURSE at 0 this would be [1, 0], and beside(16, 0) would lie
 * 16 to the right of MIDDLE.
 */
const [COS, SIN] = [Math.cos((COURSE * Math.PI) / 180), Math.sin((COURSE * Math.PI) / 180)];

/** A place by its way along the canal and its distance from it. */
const beside = (along: number, off: number): Point => ({
  x: MIDDLE.x + along * COS - off * SIN,
  y: MIDDLE.y + along * SIN + off * COS,
});
const inLine = { angle: COURSE };

// ---- The water and who is on it ------------------------------------------------------------------------

const rivers = node('rivers', { ...MIDDLE, ...inLine }, [
  picture('bed', canal, { height: 168, width: 1400 }),
]);
/** Whoever pulls at the ship itself. */
const hull = node('hull', { ...beside(16, 0), ...inLine, width: 330, height: 150 });

/** The banks give way with all that stands on them. */
const PALM = { x: -270, y: 150 };
const CAMEL = { x: -76, y: 214 };
/**
 * The bed is scaled within the turned frame of rivers, so it grows across the canal and not along
 * it: 168 becomes about 239. Palm and camel start from their places in the scene, otherwise they
 * would jump at the first key.
 */
const widened = clip('widened', 0.5, {
  'rivers/bed': { scaleY: { 0: 1, 0.35: [1.42, 'backOut'] } },
  palm: { y: { 0: PALM.y, 0.35: [PALM.y + 24, 'backOut'] } },
  camel: {
    y: { 0: CAMEL.y, 0.35: [CAMEL.y + 24, 'backOut'] },
    angle: { 0: 0, 0.15: -10, 0.35: 6, 0.5: 0 },
  },
});

/**
 * Two puffs. The opacity leaps from 0 to 255 within 0.01 seconds while the cloud is small, so the
 * second starts afresh instead of fading in.
 */
const smoke = clip('smoke', 1.5, {
  smoke: {
    active: { 0: true },
    scale: { 0: 0.3, 0.4: 1, 0.75: 0.4, 1.15: 1, 1.5: 0.4 },
    opacity: { 0: 255, 0.4: 255, 0.74: 0, 0.75: 255, 1.5: 0 },
  },
});
const ship = picture(
  'ship',
  freighter,
  { ...beside(16, 0), width: 350, angle: -6, with: [use(ClipPlayer, { clips: [smoke] })] },
  [picture('smoke', cloud, { x: -214, width: 96, active: false })],
);

const fleet = [
  { colour: colours.orange, along: -236, off: 24 },
  { colour: colours.green, along: -330, off: -22 },
];
/**
 * Makes new nodes at each call, because either wave needs boats of its own. The sailing clip finds
 * them by the index in their names.
 */
const boats = () =>
  fleet.map(({ colour, along, off }, index) =>
    picture(`boat${index}`, boat(colour), { ...beside(along, off), ...inLine, width: 96 }),
  );
const wave0 = node('jam', {}, [
  picture('ripples', ripples, { height: 110, width: 1100, ...MIDDLE, ...inLine }),
  ...boats(),
]);
/** All can go on. */
const sailing = clip(
  'sailing',
  2.6,
  Object.fromEntries(
    fleet.map(({ along, off }, index) => {
      // Boat 0 goes from -236 to 324 along the canal and from 24 to 12 off its middle.
      const [from, until] = [beside(along, off), beside(along + 560, off / 2)];
      return [`boat${index}`, { x: { 0: from.x, 2.6: until.x }, y: { 0: from.y, 2.6: until.y } }];
    }),
  ),
);
const wave1 = node('free', { active: false, with: [playing(sailing)] }, [
  picture('wake', wake, { ...MIDDLE, ...inLine }),
  ...boats(),
]);

// ---- The banks -----------------------------------------------------------------------------------------

/**
 * How deep they are. They begin in the middle of the canal: whoever pulls it wider may take hold of the water. Beyond
 * them lies the desert.
 */
const DEPTH = 480;
/**
 * The side is 1 or -1. The node's middle lies 240 off the canal's, and half its height is 240 too,
 * so the two banks meet on the middle line without overlapping.
 */
const bank = (name: string, side: number) =>
  node(name, { ...beside(0, (side * DEPTH) / 2), ...inLine, width: 1500, height: DEPTH });
const [upper, lower] = [bank('upper', 1), bank('lower', -1)];

const goods = node('goods', {}, [
  picture('0', tractor, { x: 270, y: -250, width: 136 }),
  picture('1', crane, { x: 70, y: -470, width: 150 }),
  picture('2', elephant, { x: 270, y: -476, width: 150 }),
]);

const stuck = says(
  'stuck',
  words.stuck.zh,
  { x: -60, y: 14, active: false },
  { width: 340, height: 124, tail: 'middle', size: 40 },
);

/**
 * Kept in a constant because the scene and bgNode have to mean the same node.
 */
const background = desert();

export default level({
  words,
  scene: [
    background,
    rivers,
    upper,
    lower,
    hull,
    wave0,
    wave1,
    picture('palm', palm, { ...PALM, width: 170 }),
    picture('camel', camel, { ...CAMEL, width: 140 }),
    ship,
    goods,
    stuck,
  ],
  mark: { x: -170, y: -10 },
  base: { bgNode: [background], moveResetNode: goods },
  rules: [
    Level_459,
    { touchNode0: upper, touchNode1: lower, wave0, wave1, rivers, ship, hull, goods, stuck },
  ],
  atTheWin: widened,
});
