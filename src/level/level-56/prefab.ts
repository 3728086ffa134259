/*
 * Builds the night scene in which a ghost chases a boy, and wires both to the rules. Ghost, boy
 * and floor are physical bodies; tree, bat, headstones and pumpkin are plain pictures that stop
 * nothing. The rules get the body of the ghost as `stone` and steer it once the player has drawn
 * the first line.
 */
import bat from 'noto:bat';
import candy from 'noto:candy';
import scared from 'noto:fearful-face';
import ghostPicture from 'noto:ghost';
import relieved from 'noto:grinning-face-with-sweat';
import headstone from 'noto:headstone';
import pumpkin from 'noto:jack-o-lantern';
import bare from 'noto:leafless-tree';
import { FloatEffect } from '../../component/float-effect';
import { ball, bang, lineLevel, solid } from '../../component/line-game';
import { Man } from '../../component/protect-men';
import { ClipPlayer, clip, node, picture, playing, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { boy, circle, colours, drawn, night, partOf } from '../../look';
import { scream } from '../../sound';
import { Level_56 } from './level';
import words from './words';

/**
 * Height of the ground on which things stand. The floor is 60 high and centred 30 below, so its
 * top is exactly here.
 */
const GROUND = -430;

/**
 * Two translucent discs on top of each other: the light is stronger in the middle and fades in two
 * steps.
 */
const glow = drawn(
  'glow',
  220,
  220,
  circle(110, 110, 108, 'rgba(200,235,255,.14)'),
  circle(110, 110, 84, 'rgba(200,235,255,.16)'),
);
/**
 * No gravity, so that the ghost keeps the course the rules give it, and no rotation, so that it
 * stays upright when it hits a line. From here to the boy it is about 590 units, some 3.5 seconds
 * at a speed of 170 if nothing is in the way. The floating is applied to the picture and leaves
 * the body alone.
 */
const ghost = ball(
  'ghost',
  { x: -255, y: 70, width: 100 },
  { type: 'dynamic', tag: 1, gravityScale: 0, fixedRotation: true, density: 0.02, friction: 0 },
  [
    picture('glow', glow, { width: 210 }),
    picture('look', ghostPicture, { width: 132, with: [use(FloatEffect, { duration: 1.2 })] }),
  ],
);

/**
 * One bounce of 14 units with a slight sway. Height and angle end as they began, so the clip
 * repeats without a jump.
 */
const stride = clip(
  'stride',
  0.36,
  { '.': { y: { 0: 0, 0.18: [14, 'sineOut'], 0.36: [0, 'sineIn'] }, angle: { 0: -5, 0.18: -1, 0.36: -5 } } },
  0,
);
const runner = boy(
  'runner',
  { face: scared, legs: 'run', arms: ['up', 'wave'], shirt: colours.fresh, holds: candy, holdsWidth: 56 },
  {
    scale: 0.92,
    with: [playing(stride)],
  },
);
/**
 * The body is 192 high and centred 100 above the ground, so its feet start 4 units above the
 * floor. The boy bounces inside it, and the shape that the ghost can touch stays still.
 */
const man = solid(
  'man',
  { x: 178, y: GROUND + 100, width: 96, height: 192 },
  {},
  [node('stride', {}, [runner])],
  Man,
);

/**
 * Kept in a constant because it is needed twice: as a node in the scene and, through its
 * `ClipPlayer`, in the rules.
 */
const bombAnim = bang();

export default lineLevel({
  words,
  scene: [
    night({ horizon: -250, sky: '#4b3d78', ground: '#4c5a4f' }),
    picture('tree', bare, { x: -275, y: -190, width: 240 }),
    picture('bat', bat, { x: 60, y: 190, width: 84, with: [use(FloatEffect)] }),
    picture('stone0', headstone, { x: -150, y: GROUND + 34, width: 96 }),
    picture('stone1', headstone, { x: -30, y: -290, width: 66 }),
    picture('pumpkin', pumpkin, { x: 328, y: GROUND + 16, width: 84 }),
    solid('floor', { y: GROUND - 30, width: 900, height: 60 }, { friction: 1 }),
    man,
    ghost,
    bombAnim,
  ],
  ink: '#ffb84d',
  watch: { x: -318, y: 270 },
  rules: [
    Level_56,
    {
      stone: ghost.get(RigidBody),
      man: man.get(Man),
      bombAnim: bombAnim.get(ClipPlayer),
      stoneSoundContact: scream,
      friction: 1,
      face: partOf(runner),
      glad: relieved,
    },
  ],
});
