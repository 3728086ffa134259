/*
 * Builds the child under four balloons in two versions: one that floats with all of them, and a
 * hidden one that lands with a single balloon. Both are made from the same list of places, so
 * index, name and string agree everywhere. Level_632 hides balloons and strings of the first, then
 * shows the one that is left in the second and swaps them. The flight down and the growing shadow
 * are clips that have to keep the same time.
 */
import scared from 'noto:anxious-face-with-sweat';
import birdPicture from 'noto:bird';
import glad from 'noto:grinning-face-with-smiling-eyes';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { balloon as balloonPicture, cloud, colours, girl, groundShadow, meadow } from '../../look';
import { pop } from '../../sound';
import { Level_632, SAG } from './level';
import { handles, shreds as shredsPicture, string } from './pictures';
import words from './words';

const BODY = { x: 0, y: -190 };
/** Where the strings come together. */
const HAND = { x: 0, y: -16 };
/**
 * From the middle of a balloon down to its knot, where the string begins.
 */
const KNOT = 78;

/**
 * The position in this list becomes the name of a balloon, and the rules turn that name back into
 * a number to find its string and its twin in the landing version.
 */
const PLACES = [
  { x: -222, y: 108, colour: colours.red },
  { x: -76, y: 196, colour: colours.yellow },
  { x: 76, y: 196, colour: colours.fresh },
  { x: 222, y: 108, colour: colours.purple },
];

const balloons = (isThere: boolean) =>
  PLACES.map(({ x, y, colour }, index) =>
    picture(`${index}`, balloonPicture(colour), { x, y, active: isThere }),
  );
/**
 * The first balloon at y 108 has its knot at y 30.
 */
const knots = PLACES.map(({ x, y }) => ({ x, y: y - KNOT }));
const strings = (isThere: boolean) =>
  knots.map((from, index) => {
    // A string is placed by its middle, halfway between knot and hand: from (-222, 30) to (0, -16)
    // that is (-111, 7).
    const place = { x: (from.x + HAND.x) / 2, y: (from.y + HAND.y) / 2 };
    return picture(`${index}`, string(from, HAND), { ...place, active: isThere });
  });
/**
 * Hung by its upper edge. The knot is drawn 8 below that edge, so the extra 8 puts it exactly on
 * HAND. A function, because both versions need a node of their own.
 */
const rope = () => picture('handles', handles(154, 108), { x: HAND.x, y: HAND.y + 8, anchorY: 1 });
const child = (face: Picture) =>
  girl(
    'child',
    { face, arms: 'up', shirt: colours.go, skirt: colours.go, hairColour: '#5a3524', shadow: false },
    { ...BODY, scale: 1.16 },
  );

const balloon = node('balloons', {}, balloons(true));
const line = node('strings', {}, strings(true));
/**
 * The rules lower the outer node with each pop while the inner one floats, so the two movements
 * don't share a node.
 */
const boy0 = node('carried', {}, [
  node('floating', { with: [use(FloatEffect, { duration: 3, delayRand: 0 })] }, [
    line,
    balloon,
    rope(),
    child(scared),
  ]),
]);

/**
 * Begins at -68, where two pops of SAG 34 have brought the first version, so the swap shows no
 * jump. The ground is reached after 1.2 seconds.
 */
const lands = clip('lands', 1.4, {
  '.': {
    y: { 0: -2 * SAG, 1.2: [-206, 'sineOut'], 1.4: -206 },
    angle: { 0: 0, 0.3: [5, 'sineInOut'], 0.8: [-4, 'sineInOut'], 1.2: [0, 'sineInOut'] },
  },
});
/**
 * The rules look up "line" and "balloon" by name and switch on one child in each; all of them
 * start inactive.
 */
const boy1 = node('landing', { active: false, with: [use(Figure, { clips: [lands] })] }, [
  node('line', {}, strings(false)),
  node('balloon', {}, balloons(false)),
  rope(),
  child(glad),
]);

/** Grows while the child comes down to it. */
const shadow = picture('shadow', groundShadow(170), { y: -548, scale: 0 });
/**
 * Takes 1.2 seconds with the same easing as the way down, so the shadow is full when the child
 * arrives.
 */
const growing = clip('growing', 1.2, { shadow: { scale: { 0: 0, 1.2: [1, 'sineOut'] } } });

const sky = meadow({ horizon: -470, sky: '#8fd6f7', sun: 'none', trees: 'firs' });
/**
 * One node serves for every pop: the rules move it to the balloon and start its burst anew.
 */
const shreds = picture('shreds', shredsPicture, { active: false });

export default level({
  words,
  scene: [
    sky,
    picture('cloud-left', cloud(), { x: -250, y: -130, width: 230 }),
    picture('cloud-right', cloud(), { x: 262, y: -290, width: 200 }),
    picture('bird', birdPicture, { x: 312, y: 250, width: 100, with: [use(FloatEffect)] }),
    shadow,
    boy0,
    boy1,
    shreds,
  ],
  mark: { x: -220, y: -330 },
  base: { bgNode: [sky] },
  rules: [
    Level_632,
    {
      balloon,
      line,
      boy0,
      boy1,
      shreds,
      popSound: pop,
    },
  ],
  atTheWin: growing,
});
