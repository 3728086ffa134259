/*
 * Builds a kitchen with two suspects and a cupboard that hides the real eater. The feast lies in
 * the scene just before the door, at the same place, so the door covers it until Level_209 plays
 * the door's clip. Level_209 finds the door as the first child of `boneNode`, so nothing may be
 * put in front of it there. PLACE positions the cupboard, its inside and the tail together.
 */
import bonePicture from 'noto:bone';
import dog from 'noto:dog-face';
import tongue from 'noto:face-savoring-food';
import neutral from 'noto:face-without-mouth';
import drumstick from 'noto:poultry-leg';
import { spoken } from '../../component/detective';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, picture, playing, use } from '../../engine';
import {
  box,
  boy,
  circle,
  colours,
  drawn,
  granny,
  kitchen,
  line,
  oval,
  placed,
  plate,
  row,
  shade,
  tint,
} from '../../look';
import { doorOpen } from '../../sound';
import { Level_209 } from './level';
import words from './words';

const PLACE = { x: 60, y: -385 };
const [WIDTH, HEIGHT] = [330, 250];
const INSIDE = { width: 286, height: 200 };

const chestFrame = drawn(
  'cupboard',
  WIDTH,
  HEIGHT,
  oval(WIDTH / 2, HEIGHT - 6, WIDTH / 2, 10, 'rgba(0,0,0,.13)'),
  box(20, HEIGHT - 26, 34, 24, shade(colours.plum), 6),
  box(WIDTH - 54, HEIGHT - 26, 34, 24, shade(colours.plum), 6),
  box(0, 0, WIDTH, HEIGHT - 14, shade(colours.plum), 16),
  box(0, 0, WIDTH, HEIGHT - 22, colours.plum, 16),
  box(22, 14, INSIDE.width, INSIDE.height, '#3d2233', 8),
);
const front = drawn(
  'front',
  INSIDE.width,
  INSIDE.height,
  box(0, 0, INSIDE.width, INSIDE.height, tint(colours.plum, 0.28), 10),
  box(18, 18, INSIDE.width - 36, INSIDE.height - 36, tint(colours.plum, 0.4), 10),
  placed(bonePicture, INSIDE.width / 2, 62, 118, 45),
);
/**
 * Has the size of the door, so the door hides it completely while shut.
 */
const feast = drawn(
  'feast',
  INSIDE.width,
  INSIDE.height,
  placed(dog, 143, 96, 176),
  placed(drumstick, 52, 150, 88),
  placed(drumstick, 236, 152, 88, 70),
  placed(bonePicture, 143, 178, 60, 20),
);
/** It wags: nobody told it that it is hiding. */
const tail = drawn('tail', 90, 90, line('M8 74Q56 76 66 22', '#e59a4a', 22), circle(66, 22, 11, '#fff3df'));
const paws = drawn(
  'paws',
  330,
  90,
  row(4, (i) => {
    // Prints stand 82 apart and alternate between y 62 and 28, like left and right feet. The
    // middle toe sits right above the pad at x + 12, and the outer two lie 5 lower.
    const [x, y] = [34 + i * 82, i % 2 ? 28 : 62];
    const toes = row(3, (toe) => circle(x + 4 + toe * 8, y - 14 + Math.abs(toe - 1) * 5, 5.5, '#c98a4b'));
    return circle(x + 12, y, 11, '#c98a4b') + toes;
  }),
);

/**
 * Takes 0.2 seconds, the same delay after which Level_209 switches the door off. A longer clip
 * would be cut short.
 */
const fall = clip('fall', 0.2, { '.': { scaleY: { 0: 1, 0.2: [0.1, 'quadIn'] } } });
/**
 * Begins and ends at -14, so the tail doesn't jump when the clip starts over.
 */
const wag = clip('wag', 0.5, { '.': { angle: { 0: -14, 0.25: 14, 0.5: -14 } } }, 0);

/**
 * The middle of the opening: the cupboard's top edge is at -385 + 125 = -260, the opening starts
 * 14 below it and is 200 high, which gives -374.
 */
const inner = { x: PLACE.x, y: PLACE.y + HEIGHT / 2 - 14 - INSIDE.height / 2 };
/**
 * The node is as large as the whole door, not just the bone painted on it. The door hangs from its
 * lower edge (anchorY 0 at -100), so shrinking scaleY makes it drop down instead of folding to the
 * middle.
 */
const boneNode = node('bone', { ...inner, ...INSIDE }, [
  picture('front', front, {
    y: -INSIDE.height / 2,
    anchorY: 0,
    with: [use(ClipPlayer, { clips: [fall] })],
  }),
]);
const boneNode2 = picture('feast', feast, inner);

/** A finger on them isn't on the ground, where it would be wrong. */
const hideout = [
  picture('tail', tail, {
    x: PLACE.x + 150,
    y: PLACE.y - 56,
    anchorX: 0.1,
    anchorY: 0.15,
    with: [playing(wag), button()],
  }),
  picture('cupboard', chestFrame, { ...PLACE, with: [button()] }),
];

/**
 * Each bubble carries the name of its entry in the words.
 */
const dialogueNode = [
  spoken('notMe', words.notMe.zh, { x: -215, y: 245 }, { width: 280, height: 106, tail: 'middle' }),
  spoken('dislikes', words.dislikes.zh, { x: 205, y: 245 }, { width: 300, height: 106, tail: 'middle' }),
];
const bgNode = kitchen({ horizon: -190, wall: '#fbe3d0', cupboards: '#e7b05c' });

export default level({
  words,
  scene: [
    bgNode,
    boy('boy', { face: tongue, arms: 'up' }, { x: -215, y: -20, scale: 1.15 }),
    granny('granny', { face: neutral, arms: 'crossed' }, { x: 205, y: -20, scale: 1.05 }),
    picture('paws', paws, { x: -200, y: -505, width: 260, angle: 8 }),
    picture('plate', plate(), { x: -250, y: -360, width: 170 }, [
      picture('rest', bonePicture, { y: 14, width: 74, angle: 20 }),
    ]),
    ...hideout,
    boneNode2,
    boneNode,
    ...dialogueNode,
  ],
  mark: { x: -205, y: -515 },
  rules: [Level_209, { bgNode, boneNode, boneNode2, dialogueNode, boxSound: doorOpen }],
});
