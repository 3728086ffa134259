/*
 * Sets up a hot dog that two crossing cuts have to divide among four dogs. SplitGame does the
 * cutting and judges the pieces, while waiting shows a heart or an angry sign beside the guests,
 * depending on the outcome.
 */
import angry from 'noto:anger-symbol';
import dog from 'noto:dog-face';
import heart from 'noto:red-heart';
import { level } from '../../component/level';
import { food, knife, knifeTrail, SplitGame, tabletop, waiting } from '../../component/split-picture';
import { node, picture } from '../../engine';
import { colours, paper } from '../../look';
import { bark, cut } from '../../sound';
import { hotDog, outline, tray } from './hot-dog';
import words from './words';

const TABLE = 82;
/**
 * Food and tray share this place; the tray lies 7 lower, at y -207.
 */
const HOT_DOG = { x: 0, y: -200 };
/** Their coats, as tints of the same dog. */
const COATS = ['#ffffff', '#f3c08a', '#c9c4d6', '#ffe6a8'];

/**
 * The dogs stand evenly about the middle, at x -273, -91, 91 and 273. Both signs are there from
 * the start but unseen, at opacity 0, and their names are the keys by which waiting is told what
 * to show.
 */
const guests = COATS.map((color, index) =>
  picture(`guest${index}`, dog, { x: -273 + index * 182, y: 150, width: 170, color }, [
    picture('heart', heart, { x: 62, y: 76, width: 56, opacity: 0 }),
    picture('angry', angry, { x: 62, y: 76, width: 62, opacity: 0 }),
  ]),
);

const ground = [
  paper({ colour: '#ffd0c2', pattern: 'rays' }),
  ...guests,
  tabletop(TABLE, '#58b3a8'),
  picture('tray', tray, { ...HOT_DOG, y: HOT_DOG.y - 7 }),
];
const knives = [
  picture('knife0', knife(colours.red), { x: -130, y: -500, width: 220 }),
  picture('knife1', knife(colours.green), { x: 130, y: -500, width: 220 }),
];
/**
 * Used for both signs: they are fully visible after 0.15 s and reach their size at 0.25 s, where
 * backOut lets them overshoot a little.
 */
const appears = { opacity: { 0: 0, 0.15: 255 }, scale: { 0: 0.3, 0.25: [1, 'backOut'] } } as const;

/**
 * A quarter, 0.25, lies in the middle of winRange, with 0.05 to spare on either side.
 */
export default level({
  words,
  scene: [node('ground', { zIndex: -2 }, ground), ...knives],
  mark: { x: 0, y: -430 },
  rules: [
    SplitGame,
    {
      splitSpritePrefabs: food('hotDog', hotDog, outline, HOT_DOG),
      splitLine: knifeTrail,
      cutSound: cut,
      fairSound: bark,
      winRange: [0.2, 0.3],
      knives,
    },
  ],
  with: [waiting('ground', guests, { fair: { heart: appears }, unfair: { angry: appears } })],
});
