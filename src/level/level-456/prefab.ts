/*
 * Builds the bathroom scene: a boy behind a half door with an empty roll, a mummy at the mirror
 * who can be dragged, and two decoys. Level_456 gets the mummy and an unseen seat node, and
 * measures the distance between those two when she is dropped. The helper and the ribbon are in
 * the scene from the start but inactive, and the saved clip brings them out after the win.
 */
import cactus from 'noto:cactus';
import hedgehog from 'noto:hedgehog';
import relieved from 'noto:relieved-face';
import glad from 'noto:smiling-face-with-smiling-eyes';
import worried from 'noto:worried-face';
import { level } from '../../component/level';
import { mummy, nofru } from '../../component/mummy';
import { clip, node, picture } from '../../engine';
import {
  basin,
  bathroom,
  box,
  boy,
  colours,
  drawn,
  line,
  mirror,
  oval,
  row,
  says,
  shade,
  toilet,
} from '../../look';
import { paper } from '../../sound';
import { Level_456 } from './level';
import words from './words';

/**
 * The horizon, and the foot of everything that stands on it. Cubicle and posts are 470 high, so
 * their centres go at GROUND + 235, which is 65.
 */
const GROUND = -170;
/**
 * Its x is the middle of the cubicle; toilet, boy, holder, door and posts are placed from it, so
 * they move together when it changes.
 */
const CUBICLE = { x: -208, width: 300 };

// ---- The cubicle ----------------------------------------------------------------------------------------

const GREEN = '#5fb9a4';
/**
 * The back wall is 440 high in a drawing of 470, which leaves a gap of 30 above the floor, while
 * the posts reach all the way down.
 */
const cubicle = drawn(
  'cubicle',
  CUBICLE.width,
  470,
  box(0, 0, CUBICLE.width, 440, '#d3efe6'),
  row(3, (i) => box(0, 108 + i * 110, CUBICLE.width, 4, '#bfe2d8')),
  box(0, 0, CUBICLE.width, 18, shade(GREEN)),
);
/**
 * The light box is 6 narrower than the dark one beneath it, and that strip stays visible as the
 * shaded right side.
 */
const post = drawn('post', 26, 470, box(0, 0, 26, 470, shade(GREEN), 6), box(0, 0, 20, 470, GREEN, 6));
/**
 * At 264 it is 2 wider than the gap between the posts, whose inner edges lie at -339 and -77. The
 * posts come later in the scene and cover both ends.
 */
const halfDoor = drawn(
  'halfDoor',
  264,
  150,
  box(0, 0, 264, 150, shade(GREEN), 14),
  box(0, 0, 264, 143, GREEN, 14),
  box(22, 20, 220, 102, '#78cbb7', 10),
  box(222, 56, 22, 32, colours.yellow, 8),
);

/** What is left of the roll. */
const holder = drawn(
  'holder',
  96,
  96,
  line('M14 14H82V52', '#8fa3ad', 8),
  box(16, 40, 62, 26, shade('#c99f6b'), 10) + box(16, 38, 62, 24, '#c99f6b', 10),
  oval(74, 50, 6, 12, '#7d5b36'),
  line('M30 64V74', '#f6efdf', 10),
);

/**
 * What the player sees, but not what the rules measure: those are given seat as their boy. He sits
 * at x -252, 87 units left of that point.
 */
const sitter = boy(
  'boy',
  { face: worried, legs: 'sit', arms: 'chin' },
  { x: CUBICLE.x - 44, y: 30, scale: 1.15 },
);

// ---- At the mirror --------------------------------------------------------------------------------------

/** Her loose end is on his side. */
const paperNode = picture('mummy', mummy(), { x: 108, y: -160, width: 232, scaleX: -1 });
/** Between him and whoever stands before his door, or is held up to him by her loose end. */
const seat = node('seat', { x: -165, y: 25 });
/** Whoever is pulled says so. */
const pulled = says(
  'pulled',
  words.pulled.zh,
  { x: 110, y: 105, active: false },
  { width: 340, tail: 'middle' },
);
/**
 * Both decoys hang under one node, because that node as a whole is passed on as looseNode.
 */
const gifts = node('gifts', {}, [
  picture('0', cactus, { x: -230, y: -400, width: 170 }),
  picture('1', hedgehog, { x: -10, y: -450, width: 160 }),
]);

// ---- Afterwards -----------------------------------------------------------------------------------------

const heap = drawn(
  'heap',
  260,
  104,
  ...['#d8c9ac', '#f6efdf'].map((colour, i) =>
    line('M14 66Q40 20 70 56T130 48Q160 14 186 52T246 60M40 74Q90 40 130 72T220 72', colour, i ? 17 : 23),
  ),
);
/** From the empty roll into her hand. */
const ribbon = drawn(
  'ribbon',
  170,
  230,
  ...['#d8c9ac', '#f6efdf'].map((colour, i) =>
    line('M120 14Q108 70 140 110T120 170T156 216', colour, i ? 17 : 23),
  ),
);
/**
 * She appears near the door once the wrapped mummy has been hidden, with the unwound paper as a
 * child, so that it grows along with her.
 */
const helper = node('helper', { x: 30, y: -140, active: false }, [
  nofru('queen', { face: glad, arms: ['reach', 'hang'] }, { scale: 1.15 }),
  picture('heap', heap, { x: 24, y: -150 }),
]);
/**
 * Key 0 activates both hidden nodes, so they need no call from the level. The ribbon grows from
 * scale 0 about its anchor: its line ends at (156, 216) in a drawing of 170 by 230, which is 0.92
 * across and 0.06 up, so that lower end stays put while the rest unrolls.
 */
const saved = clip('saved', 0.9, {
  helper: { active: { 0: true }, scale: { 0: 0.8, 0.25: [1.06, 'quadOut'], 0.4: 1 } },
  'boy/face': { frame: { 0: relieved } },
  ribbon: { active: { 0: true }, scale: { 0: 0, 0.5: [1, 'quadOut'] } },
});

/**
 * A constant because it is used twice, as the rearmost picture and as the node whose clicks go to
 * onClickBg.
 */
const background = bathroom({ horizon: GROUND, tiles: '#ffe3d6', floor: '#f0b9a4', window: false });

/**
 * Later entries lie in front: the boy is between toilet and half door, so the door hides his lower
 * part. The mummy starts 330 from the seat, well beyond the 200 at which a drop counts.
 */
export default level({
  words,
  scene: [
    background,
    picture('cubicle', cubicle, { x: CUBICLE.x, y: GROUND + 235 }),
    picture('toilet', toilet(), { x: CUBICLE.x, y: -60, width: 190 }),
    sitter,
    picture('holder', holder, { x: CUBICLE.x + 88, y: 92, width: 106 }),
    picture('halfDoor', halfDoor, { x: CUBICLE.x, y: -60 }),
    ...[-1, 1].map((side) => picture('post', post, { x: CUBICLE.x + side * 144, y: GROUND + 235 })),
    picture('mirror', mirror(colours.yellow), { x: 262, y: 140, width: 160 }),
    picture('basin', basin(), { x: 268, y: -80, width: 190 }),
    gifts,
    seat,
    paperNode,
    pulled,
    helper,
    picture('ribbon', ribbon, { x: -104, y: -132, anchorX: 0.92, anchorY: 0.06, active: false }),
  ],
  mark: { x: 220, y: -420 },
  rules: [Level_456, { paperNode, boy: seat, pulled, unwindSound: paper }],
  base: { looseNode: gifts },
  clicks: { onClickBg: background },
  atTheWin: saved,
});
