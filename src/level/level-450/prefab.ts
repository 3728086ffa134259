/*
 * Sets up the rainbow level: a ring of which only a slice is filled, and a dove ahead of its end.
 * The slice and the node that carries the dove share `MIDDLE`, so the rules can lengthen one and
 * turn the other and the two stay together on the arch. `bright` plays at the win and finds its
 * targets by the names given in the scene.
 */
import dove from 'noto:dove';
import { level } from '../../component/level';
import { clip, node, picture, playing, Sprite } from '../../engine';
import { meadow } from '../../look';
import { Level_450 } from './level';
import { afloat, buds, drops, flowers, hills, merry, RADIUS, ring, sulky, sun } from './pictures';
import words from './words';

/** The middle of the arch. */
const MIDDLE = { x: 0, y: -170 };
/** Where the rainbow begins, and where its end peeps out, in degrees from the right. */
const [START, TIP] = [24, 42];

/**
 * The filled part begins at 24 degrees, and 0.05 of a turn is 18 more, which gives the 42 of
 * `TIP`. The rules start from the same 0.05; with another value here the first pull would make the
 * rainbow jump.
 */
const rainbow = picture('rainbow', ring, {
  ...MIDDLE,
  sprite: { kind: 'filled', fill: 'radial', fillStart: START / 360, fillRange: 0.05 },
});

/** A dove flies to the left along the arch. */
const AHEAD = TIP + 15;
const radians = (AHEAD * Math.PI) / 180;
/**
 * Turning this node swings the dove round the middle of the arch. The dove has to stay the first
 * child, because the rules turn `children[0]`. Its angle, 57 - 90 = -33, is the lean the rules
 * start from.
 */
const head = node('head', MIDDLE, [
  picture('dove', dove, {
    x: Math.cos(radians) * RADIUS,
    y: Math.sin(radians) * RADIUS,
    width: 150,
    angle: AHEAD - 90,
  }),
]);

const CLOUD = { x: 254, y: -66 };
/**
 * Falls 30 units in half a second and is transparent at both ends, so neither the start nor the
 * stop of a fall is seen.
 */
const shower = clip(
  'shower',
  0.5,
  { '.': { y: { 0: CLOUD.y - 96, 0.5: CLOUD.y - 126 }, opacity: { 0: 0, 0.1: 255, 0.4: 255, 0.5: 0 } } },
  0,
);
const rain = picture('rain', drops, {
  x: CLOUD.x,
  y: CLOUD.y - 96,
  with: [playing(shower)],
});

/**
 * Reaches from y -590 to 310 over a width of 750, so a pull may start far from the dove. The rules
 * count only how far the finger goes.
 */
const touchNode = node('sky', { y: -140, width: 750, height: 900 });

/**
 * The sun starts at the -450 it has in the scene, hidden by the hills that are listed after it,
 * and so seems to rise from behind them.
 */
const bright = clip('bright', 1, {
  sun: { y: { 0: -450, 0.7: [-120, 'backOut'] } },
  cloud: { frame: { 0: merry }, scale: { 0: 1, 0.2: [1.12, 'quadOut'], 0.4: 1 } },
  rain: { active: { 0: false } },
  flowers: { frame: { 0.3: buds, 0.4: flowers } },
  duck: {
    y: {
      0: -470,
      0.2: [-456, 'quadOut'],
      0.4: [-470, 'quadIn'],
      0.6: [-460, 'quadOut'],
      0.8: [-470, 'quadIn'],
    },
  },
});

/**
 * `hills` comes after the rainbow and the sun to cover their lower parts, and before the dove,
 * which stays in front.
 */
export default level({
  words,
  scene: [
    meadow({ sky: '#d5d0ee', sun: 'none', horizon: -330 }),
    picture('sun', sun, { x: 0, y: -450, width: 220 }),
    rainbow,
    rain,
    picture('hills', hills, { y: -190, anchorY: 1 }),
    head,
    picture('cloud', sulky, { ...CLOUD, width: 250 }),
    picture('duck', afloat, { x: 10, y: -470, width: 130 }),
    picture('flowers', buds, { y: -560, width: 680 }),
    touchNode,
  ],
  mark: { x: 0, y: -300 },
  rules: [Level_450, { touchNode, imgRainbow: rainbow.get(Sprite), head }],
  atTheWin: bright,
});
