/*
 * Builds the scene of the runner and hands its parts to Level_205. The runner is a physics body
 * with a picture as its child, so the rules push the body and swap the picture's frame while the
 * trot goes on by itself. Portals, sparks and frames are passed as arrays that the rules address
 * by index, so their order is part of the contract.
 */
import dizzy from 'noto:face-with-spiral-eyes';
import sweating from 'noto:grinning-face-with-sweat';
import surprised from 'noto:hushed-face';
import { lineLevel, solid } from '../../component/line-game';
import { Portal, portal } from '../../component/portal';
import { BoxCollider, clip, node, Particles, picture, playing, Sprite, use } from '../../engine';
import { RigidBody } from '../../engine/physics';
import {
  athlete,
  backdrop,
  box,
  circle,
  colours,
  flattened,
  type Looks,
  row,
  shade,
  shape,
} from '../../look';
import { Level_205 } from './level';
import words from './words';

/**
 * The top of the floor: its middle lies at -460 and half its height is 30. The runner's middle
 * starts at -300 with half a height of 125, so his feet begin at -425, just above it.
 */
const GROUND = -430;

/** The runner as one picture. */
const poseOf = (name: string, looks: Looks) =>
  flattened(name, 290, 310, athlete('pose', looks, { scale: 0.82 }));
const running = poseOf('running', { face: sweating, legs: 'run', arms: ['hips', 'out'], shirt: colours.go });
const jumping = poseOf('jumping', { face: surprised, legs: 'run', arms: 'up', shirt: colours.go });
const resting = poseOf('resting', { face: dizzy, legs: 'sit', arms: 'hang', shirt: colours.go });

/**
 * The first and last keys are equal, so a repeated round joins without a jump. It moves the
 * picture and leaves the body and its collider alone.
 */
const trot = clip(
  'trot',
  0.3,
  { '.': { y: { 0: 0, 0.15: [12, 'sineOut'], 0.3: [0, 'sineIn'] }, angle: { 0: -6, 0.15: -2, 0.3: -6 } } },
  0,
);
const roleSp = picture('roleSp', running, { with: [playing(trot)] });
/**
 * Level_205 measures its sights from this middle. With half a width of 30, a sight of 62 ends 32
 * units in front of him. Fixed rotation keeps him from tipping over at a wall, and no friction
 * keeps a wall from gripping him in a jump.
 */
const role = node(
  'role',
  {
    x: -60,
    y: GROUND + 130,
    with: [
      use(RigidBody, { fixedRotation: true }),
      use(BoxCollider, { size: { width: 60, height: 250 }, friction: 0, tag: 1 }),
    ],
  },
  [roleSp],
);

/** A running track between two portals. */
const track = backdrop(
  'track',
  box(0, 0, 750, 2000, '#c4ecff'),
  circle(130, 740, 74, '#fff3b866') + circle(130, 740, 50, colours.yellow),
  shape('M0 1130Q200 1050 375 1110T750 1090V2000H0Z', '#a4d987'),
  row(9, (i) => circle(20 + i * 92, 1180 + (i % 2) * 10, 44, shade('#7cc46a'))),
  box(0, 1200, 750, 800, '#8fcf5a'),
  box(0, 1330, 750, 250, '#d9694f'),
  row(4, (i) => box(0, 1330 + i * 82, 750, 6, '#fff3e6')),
);

const left = portal('Portal1', { x: -330, y: GROUND + 130, size: 170, reach: 400 }, colours.purple);
const right = portal('Portal2', { x: 345, y: GROUND + 130, size: 170, reach: 400 }, colours.purple, left);
/**
 * Same order as the portals, left then right. The rules light the spark at 1 - index, so portal 0
 * on the left sets off the one at x 320. They start inactive and are switched off and on to begin
 * afresh.
 */
const sparks = [-300, 320].map((x, i) =>
  node(`transfer${i}`, {
    x,
    y: GROUND + 130,
    active: false,
    with: [
      use(Particles, {
        count: 18,
        startColor: colours.purple,
        endColor: '#ffffff',
        life: [0.3, 0.7],
        speed: [100, 240],
      }),
    ],
  }),
);

/**
 * The frames must keep the order of Look in the rules: running 0, jumping 1, resting 2.
 */
export default lineLevel({
  words,
  scene: [
    track,
    solid('floor', { y: GROUND - 30, width: 1600, height: 60 }, { friction: 0.4, tag: 9 }),
    left,
    right,
    role,
    ...sparks,
  ],
  mark: { x: -60, y: 90 },
  rules: [
    Level_205,
    {
      protals: [left.get(Portal), right.get(Portal)],
      roleSp: roleSp.get(Sprite),
      roleSpFrames: [running, jumping, resting],
      role: role.get(RigidBody),
      transferEffs: sparks,
    },
  ],
});
