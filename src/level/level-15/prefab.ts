/*
 * Sets the table for cutting a pizza among four guests. The ground gathers room, guests, tabletop
 * and board in one node behind the knives. The pizza itself is not listed in the scene: it goes to
 * SplitGame through food(), with its picture, its cutting outline and its place.
 */
import hopeful from 'noto:face-savoring-food';
import sulky from 'noto:face-with-steam-from-nose';
import delighted from 'noto:grinning-face-with-smiling-eyes';
import { level } from '../../component/level';
import { food, knife, knifeTrail, SplitGame, tabletop, waiting } from '../../component/split-picture';
import { node, picture } from '../../engine';
import { boy, colours, girl, room } from '../../look';
import { cheer, cut } from '../../sound';
import { board, outline, pizza } from './pizza';
import words from './words';

const TABLE = 82;
/**
 * The middle of the pizza. The strokes in answer.ts and deeds.ts are written for this point, so
 * they have to move with it.
 */
const PIZZA = { x: 0, y: -206 };
const GUESTS = 148;

const guests = [
  girl('guest0', { face: hopeful, arms: 'hold' }, { x: -266, y: GUESTS }),
  boy('guest1', { face: hopeful, arms: 'hold', shirt: colours.cool }, { x: -78, y: GUESTS }),
  girl(
    'guest2',
    { face: hopeful, arms: 'hold', shirt: colours.mint, hair: 'bun', hairColour: '#2f2a2c' },
    { x: 98, y: GUESTS },
  ),
  boy('guest3', { face: hopeful, arms: 'hold', hair: 'side', hairColour: '#b9652b' }, { x: 276, y: GUESTS }),
];

/**
 * The order matters: the tabletop comes after the guests to hide their lower parts, and the board
 * comes last to lie on the table.
 */
const ground = [
  room({ horizon: -100, wall: '#ffdca6', pattern: 'panels', window: 'none' }),
  ...guests,
  tabletop(TABLE, '#fff3e4', '#f2a29a'),
  picture('board', board, { ...PIZZA, y: PIZZA.y - 4 }),
];
/**
 * answer.ts begins its knife strokes at exactly these two places, (-130, -544) and (130, -544).
 */
const knives = [
  picture('knife0', knife(colours.red), { x: -130, y: -544, width: 220 }),
  picture('knife1', knife(colours.blue), { x: 130, y: -544, width: 220 }),
];

/**
 * The knives are given both to the scene and to the rule, so that the rule handles the very nodes
 * that are seen. A fair quarter is 0.25, the middle of winRange, which leaves some room for an
 * unsteady hand.
 */
export default level({
  words,
  scene: [node('ground', { zIndex: -2 }, ground), ...knives],
  mark: { x: 262, y: -508 },
  rules: [
    SplitGame,
    {
      splitSpritePrefabs: food('pizza', pizza, outline, PIZZA),
      splitLine: knifeTrail,
      cutSound: cut,
      fairSound: cheer,
      winRange: [0.2, 0.3],
      knives,
    },
  ],
  with: [
    waiting('ground', guests, {
      fair: { face: { frame: { 0: delighted } } },
      unfair: { face: { frame: { 0: sulky } } },
    }),
  ],
});
