/*
 * Builds the scene of the level and hands its nodes to the rules in Level_86. The elephant and the
 * trunk keep the scene's middle as their origin, because flight() and the reading of the finger's
 * angle both start from there. The dry duck is seen first; the water and the floating duck wait,
 * inactive, until the rules switch them on together. Their two clips then run for the same RISE,
 * which makes the water seem to lift the duck. Clips find the nodes they move by name, so a node
 * and its track must be renamed together.
 */
import droplet from 'noto:droplet';
import { level } from '../../component/level';
import { clip, Figure, node, picture, playing, Sprite, use } from '../../engine';
import { meadow, thought } from '../../look';
import { pour } from '../../sound';
import { Level_86 } from './level';
import * as art from './pictures';
import { GLASS, INTO_GLASS } from './water';
import words from './words';

const middle = { x: (GLASS.left + GLASS.right) / 2, y: (GLASS.rim + GLASS.floor) / 2 };
/**
 * The water and the dry duck stand 8 above the floor of the glass, at -412, clear of its thick
 * bottom line.
 */
const floor = GLASS.floor + 8;
/** Seconds in which the glass fills. */
const RISE = 0.9;

/**
 * One flap in the first 0.4 seconds, then the ear rests until 2.4.
 */
const flaps = clip(
  'flaps',
  2.4,
  { ear: { scaleX: { 0: 1, 0.2: [0.86, 'sineInOut'], 0.4: [1, 'sineInOut'], 2.4: 1 } } },
  0,
);
/**
 * Played by the rules once the glass fills. It flaps deeper than 'flaps' and also changes the eye.
 */
const proud = clip(
  'proud',
  0.5,
  {
    ear: { scaleX: { 0: 1, 0.25: [0.78, 'sineInOut'], 0.5: [1, 'sineInOut'] } },
    eye: { frame: { 0: art.happyEye } },
  },
  0,
);
/**
 * The anchors put the picture's point (0, 0), the trunk's root, on the node's origin: it lies 375
 * from the left of 415, and 430 from the bottom of 620.
 */
const elephant = node('elephant', { with: [use(Figure, { clips: [flaps, proud] })] }, [
  picture('body', art.elephantBody, { anchorX: 375 / 415, anchorY: 430 / 620 }),
  picture('ear', art.ear, { x: -84, y: 22, anchorX: 0.92, anchorY: 0.56 }),
  picture('eye', art.eye, { x: -34, y: 50 }),
]);

/**
 * Starts at 288 degrees, pointing down to the right. That counts as -72, far from 65, so a tap
 * without turning doesn't win.
 */
const touchNode = picture('trunk', art.trunk, { angle: 288, anchorX: art.ROOT });
/**
 * Nothing of the stream shows at a fillRange of 0; the rules raise it to 1.
 */
const piss1 = picture('stream', art.stream, { ...art.STREAM, sprite: { kind: 'filled', fillRange: 0 } });
/**
 * Seven drops for a shot in vain. squirt() sends them off 0.05 seconds apart, so the last one
 * leaves after 0.3.
 */
const drops = Array.from({ length: 7 }, (_, index) => picture(`drop${index}`, art.drop, { active: false }));

const fills = clip('fills', RISE, { water: { scaleY: { 0: 0.1, [RISE]: [1, 'quadOut'] } } });
/**
 * The water's anchor is at its bottom, so scaleY raises the surface while the foot stays on the
 * floor.
 */
const piss2 = node('filling', { x: middle.x, y: floor, active: false, with: [playing(fills)] }, [
  picture('water', art.water, { anchorY: 0 }),
]);

const target1 = node('dryDuck', { x: middle.x, y: floor }, [
  picture('wish', thought(150, 120, 'right'), { x: -2, y: 232 }, [
    picture('drop', droplet, { y: 22, width: 62 }),
  ]),
  picture('duck', art.dryDuck, { anchorY: 0, width: 150 }),
]);
/**
 * Starts 300 below the resting place, which is the floor, and uses the water's time and easing.
 * The surface climbs from 33 to 330 and the duck from 0 to 300, so it sits 30 to 33 deep all the
 * way.
 */
const rises = clip('rises', RISE, {
  duck: {
    y: { 0: -art.WATER_HEIGHT + 30, [RISE]: [0, 'quadOut'] },
    angle: { 0: 0, 0.3: -10, 0.6: 8, [RISE]: 0 },
  },
});
/**
 * The clip moves the duck inside, while the rules let this outer node drift. Kept apart, the two
 * movements don't overwrite each other.
 */
const winTarget2 = node(
  'floatingDuck',
  {
    x: middle.x - 2,
    y: floor + art.WATER_HEIGHT - 30,
    active: false,
    with: [playing(rises)],
  },
  [picture('duck', art.happyDuck, { anchorY: 0, width: 150 })],
);

/**
 * The scene is listed from back to front: the water comes after the floating duck and covers its
 * lower part, the glass front covers both, and the drops come out from behind the trunk. The keys
 * beside Level_86 are the names of its fields.
 */
export default level({
  words,
  scene: [
    meadow({ sky: '#d9f3ea', grass: '#9ad17b', horizon: -90, sun: 'none', trees: 'firs' }),
    picture('glassBack', art.glassBack, middle),
    piss1,
    target1,
    winTarget2,
    piss2,
    picture('glassFront', art.glassFront, middle),
    elephant,
    ...drops,
    touchNode,
  ],
  mark: { x: -160, y: -470 },
  rules: [
    Level_86,
    {
      piss1: piss1.get(Sprite),
      piss2,
      target1,
      winTarget2,
      touchNode,
      rightInfo: INTO_GLASS,
      drops,
      elephant: elephant.get(Figure),
      waterSound: pour,
    },
  ],
});
