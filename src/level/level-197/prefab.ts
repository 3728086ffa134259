/*
 * Builds the scene in which a suitor kneels before a woman while a baker stands at his stall, and
 * hands its nodes to Level_197. The three people and their thoughts hang under one node at GROUND,
 * whereas the pizza and the hearts belong to the scene itself and use its coordinates. Thought
 * bubbles and hearts start inactive. The clip for the win finds its targets by node names, so
 * whoever renames a node here has to change the clip's paths too.
 */
import roses from 'noto:bouquet';
import crying from 'noto:crying-face';
import savouring from 'noto:face-savoring-food';
import baker from 'noto:grinning-face-with-smiling-eyes';
import pizza from 'noto:pizza';
import redHeart from 'noto:red-heart';
import unsure from 'noto:slightly-smiling-face';
import charmed from 'noto:smiling-face-with-heart-eyes';
import loved from 'noto:smiling-face-with-hearts';
import smug from 'noto:smirking-face';
import puzzled from 'noto:thinking-face';
import bored from 'noto:unamused-face';
import { hearts } from '../../component/hearts';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import { bubble, chef, colours, man, street, type Tail, woman } from '../../look';
import { heartbeat, love, pop } from '../../sound';
import { Level_197 } from './level';
import { awning, counter } from './pictures';
import words from './words';

/** The three stand in a node of their own: the rules count her steps from there. */
const GROUND = { x: -100, y: -330 };
/** Where she stands at first: there her heart beats at its usual speed, and it stops before the one who kneels. */
const START = 120;
/** What the baker holds up. */
const SLICE = { x: 308, y: 82 };
/**
 * Measured within people: with GROUND added, the stall stands at 245, -38 in the scene, which is
 * the space SLICE is given in.
 */
const STALL = { x: 345, y: 292 };

const thinks = (name: string, face: Picture, x: number, y: number, tail: Tail = 'left') =>
  picture(name, bubble(116, 104, tail), { x, y, active: false }, [
    picture('face', face, { y: 16, width: 78 }),
  ]);

// ---- She and her heart -----------------------------------------------------------------------------------

const beats = clip(
  'heart',
  1.5,
  {
    beating: {
      scale: {
        0: 0.8,
        0.22: [1.3, 'quadOut'],
        0.45: [0.92, 'quadIn'],
        0.68: [1.14, 'quadOut'],
        1: [0.8, 'quadIn'],
      },
    },
  },
  0,
);
/**
 * At speed 2.2 the clip of 1.5 seconds takes about 0.68 seconds a round. Its first and last keys
 * are both 0.8, the picture's own scale, so a new round starts without a jump.
 */
const heart = node(
  'heart',
  { y: -12, with: [use(ClipPlayer, { clips: [beats], playOnLoad: true, speeds: { heart: 2.2 } })] },
  [picture('beating', redHeart, { width: 82, scale: 0.8 })],
);
const hers = [thinks('bored', bored, 74, 172), thinks('inLove', charmed, -84, 150, 'right')];
const she = woman(
  'she',
  {
    face: unsure,
    shirt: colours.cool,
    skirt: colours.cool,
    detail: 'plain',
    hair: 'bob',
    hairColour: '#4b2e20',
  },
  { x: START, scale: 1.38 },
  [heart, ...hers],
);

// ---- The one who kneels, and the one who bakes -----------------------------------------------------------

const suitor = man(
  'he',
  {
    face: smug,
    legs: 'kneel',
    arms: ['hips', 'reach'],
    shirt: colours.purple,
    trousers: colours.white,
    cape: colours.red,
    detail: 'belt',
    detailColour: colours.yellow,
    hat: 'crown',
    hairColour: '#d9a04a',
    holds: roses,
    holdsWidth: 104,
  },
  { x: -178, y: -52, scale: 1.3, with: [button({ pressScale: 1.04 })] },
);
/**
 * A sibling of the kneeling one and not his child, unlike her bubbles with her: his scale of 1.3
 * and the swelling on a press leave it as it is.
 */
const his = thinks('puzzled', puzzled, -180, 198);

const cook = node('stall', STALL, [
  picture('awning', awning, { y: 20 }),
  chef('baker', { face: baker, arms: ['hips', 'up'] }, { y: -42, scale: 0.9 }),
  picture('counter', counter, { y: -150 }),
]);
const cooks = thinks('proud', loved, STALL.x - 146, STALL.y + 130, 'right');

/**
 * Two bounces that start and end at y, the second one lower: hop(0) goes 0, 34, 0, 24, 0. They
 * begin at 0.5, just after the pizza has arrived at 0.4.
 */
const hop = (y: number) =>
  ({
    0.5: y,
    0.65: [y + 34, 'quadOut'],
    0.8: [y, 'quadIn'],
    0.95: [y + 24, 'quadOut'],
    1.1: [y, 'quadIn'],
  }) as const;
/** The pizza comes down to her. */
const served = clip('served', 1.2, {
  pizza: {
    x: { 0: SLICE.x, 0.4: [200, 'quadInOut'] },
    y: { 0: SLICE.y, 0.4: [-352, 'quadIn'] },
    scale: { 0: 1, 0.4: 1.5 },
  },
  'people/she': { y: hop(0) },
  'people/she/face': { frame: { 0: charmed, 0.45: savouring } },
  'people/he/face': { frame: { 0: crying } },
  'people/he/item': { angle: { 0: 0, 0.5: [-70, 'quadIn'] } },
  'people/she/heart': { active: { 0: true, 0.4: false } },
  love: { active: { 0: false, 0.4: true } },
});

/**
 * Stands at SLICE, where the keys at 0 in served begin as well, so the fall starts without a jump.
 */
const slice = picture('pizza', pizza, { ...SLICE, width: 96 });

/**
 * The pizza comes after people in the scene, so it falls in front of her and not behind.
 */
export default level({
  words,
  scene: [
    street({
      horizon: -106,
      road: false,
      sky: '#ffe0c4',
      houses: ['#f7b38a', '#f2cf8c', '#e89a86', '#d9b7c9'],
    }),
    node('people', GROUND, [cook, cooks, suitor, his, she]),
    slice,
    hearts('love', { width: 260, rise: 230 }, { x: 170, y: -170, active: false }),
  ],
  mark: { x: -160, y: 60 },
  rules: [
    Level_197,
    {
      roles: [suitor, she, cook],
      heart: heart.get(ClipPlayer),
      heartSounds: [heartbeat, love],
      emojis: [his, hers[0], hers[1], cooks],
      emojiSound: pop,
    },
  ],
  clicks: { onClickSound: suitor },
  atTheWin: served,
});
