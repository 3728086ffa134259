/*
 * Sets up a beach where three coconuts hang over a sleeper and the player draws a line to keep
 * them off. The coconuts are dynamic bodies, and rock and cooler stand to the left and right of
 * him as supports for the line. The rules get components taken from the finished nodes, not the
 * nodes themselves, except for the guide, so those nodes must be built before lineLevel() is
 * called.
 */
import zzz from 'noto:zzz';
import { FloatEffect } from '../../component/float-effect';
import { ball, bang, guideHand, lineLevel, solid, solidShape } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { ClipPlayer, picture, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  asleep,
  at,
  beach,
  box,
  boy,
  circle,
  colours,
  drawn,
  line,
  oval,
  rock,
  shade,
  shape,
  tint,
} from '../../look';
import { ouch } from '../../sound';
import { Level_46 } from './level';
import words from './words';

/**
 * Height of the sand. The floor's middle lies 30 below and it is 60 high, so its upper edge is
 * exactly here; rock, cooler and man are placed up from it.
 */
const GROUND = -420;

const coconutPicture = drawn(
  'coconut',
  90,
  90,
  circle(45, 45, 44, shade('#8a5a33')),
  circle(42, 42, 39, '#8a5a33'),
  circle(34, 34, 5, '#4a2c17') + circle(52, 32, 5, '#4a2c17') + circle(44, 48, 6, '#4a2c17'),
  line('M14 40Q16 18 36 12', tint('#8a5a33', 0.4), 6),
);
/**
 * Neighbours are 85 apart sideways and 72 wide, so they don't touch at the start. Tag 1 matters:
 * Level_46 counts a collider as harmful when its tag isn't 0. The picture stands out 2 beyond the
 * body on either side.
 */
const coconuts = [
  [-95, 178],
  [-10, 205],
  [75, 172],
].map(([x, y], i) =>
  ball(`coconut${i}`, { x, y, width: 72 }, { type: 'dynamic', tag: 1, density: 0.5, restitution: 0.2 }, [
    picture('look', coconutPicture, { width: 76 }),
  ]),
);

/**
 * The leaf grows from (0, 0), where all leaves of the crown meet. A scale of '-1 1' mirrors it, so
 * it points to the left.
 */
const leaf = (degrees: number, colour: string, scale: number | string = 1) =>
  at(0, 0, shape('M0 0C50 -70 180 -64 236 26C160 -14 70 -14 0 0Z', colour), scale, degrees);
/** A palm that leans over the whole beach. */
const palm = drawn(
  'palm',
  750,
  860,
  shape('M0 860C30 620 90 360 330 256L352 292C160 390 110 620 96 860Z', colours.wood),
  line(
    'M40 760L92 750M56 650L112 648M88 540L148 552M140 440L196 464M214 356L254 396',
    shade(colours.wood),
    9,
  ),
  oval(50, 850, 110, 22, shade(colours.sand)),
  at(
    352,
    266,
    leaf(-76, shade(colours.green)) +
      leaf(30, shade(colours.green)) +
      leaf(-30, colours.green) +
      leaf(0, tint(colours.green, 0.12)) +
      leaf(70, shade(colours.green), '-1 1') +
      leaf(24, colours.green, '-1 1'),
  ),
);

const towel = drawn(
  'towel',
  300,
  40,
  box(0, 8, 300, 28, '#f7fbff', 10),
  ...[0, 1, 2, 3, 4].map((i) => box(16 + i * 60, 8, 30, 28, colours.cool)),
);
const sleeper = boy(
  'sleeper',
  { face: asleep, shirt: colours.go, shadow: false },
  { angle: 90, scale: 0.78 },
);
/**
 * The boy is turned by 90 degrees inside the node, not the node itself, so the body stays a flat
 * box of 190 by 80. Its lower edge is 4 above the sand.
 */
const man = solid(
  'man',
  { y: GROUND + 44, width: 190, height: 80 },
  {},
  [sleeper, picture('zzz', zzz, { x: -84, y: 62, width: 56, with: [use(FloatEffect)] })],
  Man,
);

const cooler = drawn(
  'cooler',
  140,
  130,
  box(5, 30, 130, 100, colours.mint, 12),
  box(5, 100, 130, 30, shade(colours.mint), 12),
  box(0, 16, 140, 30, '#ffffff', 12),
  line('M24 18Q24 4 70 4T116 18', '#ffffff', 9),
);

const bombAnim = bang();
/**
 * Runs above both supports: x = -215 is over the flat top of the rock, which spans -255 to -195,
 * and 215 is over the cooler, which spans 165 to 285.
 */
const guide = guideHand([-215, -190], [0, -180], [215, -190]);

/**
 * The first coconut goes in as the stone and the rest as others, so a further one added to the
 * list is taken along.
 */
export default lineLevel({
  words,
  scene: [
    beach({ horizon: -60, palm: false }),
    picture('palm', palm, { y: -30 }),
    picture('towel', towel, { y: GROUND + 8 }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }),
    solidShape(
      'rock',
      { x: -235, y: GROUND },
      [
        { x: -80, y: 0 },
        { x: -62, y: 70 },
        { x: -20, y: 108 },
        { x: 40, y: 108 },
        { x: 70, y: 60 },
        { x: 78, y: 0 },
      ],
      {},
      [picture('look', rock(), { y: 52, width: 176 })],
    ),
    solid('cooler', { x: 225, y: GROUND + 56, width: 120, height: 112 }, {}, [
      picture('look', cooler, { width: 124, y: 2 }),
    ]),
    man,
    ...coconuts,
    bombAnim,
    guide,
  ],
  watch: { x: 318, y: 262 },
  rules: [
    Level_46,
    {
      stone: coconuts[0].get(RigidBody),
      others: coconuts.slice(1).map((one) => one.get(RigidBody)),
      man: man.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: ouch,
      guide,
    },
  ],
});
