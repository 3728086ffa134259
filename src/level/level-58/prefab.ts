/*
 * Sets up a chocolate bar that two cuts have to divide among three guests. SplitGame gets the
 * food, the knives, the sounds and the range for winning, while the guests go both into the ground
 * and to waiting, which swaps their faces by the outcome.
 */
import hopeful from 'noto:face-savoring-food';
import innocent from 'noto:face-with-rolling-eyes';
import sulky from 'noto:face-with-steam-from-nose';
import delighted from 'noto:grinning-face-with-smiling-eyes';
import { level } from '../../component/level';
import { food, knife, knifeTrail, SplitGame, tabletop, waiting } from '../../component/split-picture';
import { node, picture } from '../../engine';
import { boy, colours, girl, meadow } from '../../look';
import { cheer, snap } from '../../sound';
import { chocolate, foil, outline, smudge } from './chocolate';
import words from './words';

const TABLE = 82;
const GUESTS = 148;
/**
 * Food and foil both take their place from here, so they move together. The foil lies 4 lower, at
 * y -216.
 */
const BAR = { x: 0, y: -212 };

const guests = [
  boy(
    'guest0',
    { face: hopeful, arms: 'hold', shirt: colours.green, hairColour: '#8a5a33' },
    { x: -230, y: GUESTS },
  ),
  girl(
    'guest1',
    { face: hopeful, arms: 'hold', shirt: colours.yellow, hair: 'long', hairColour: '#2f2a2c' },
    { x: 0, y: GUESTS },
  ),
  boy(
    'guest2',
    { face: innocent, arms: 'hold', shirt: colours.purple, hat: 'cap', hatColour: colours.go },
    { x: 230, y: GUESTS },
    [picture('smudge', smudge, { x: -8, y: 38, width: 58 })],
  ),
];

/**
 * Order matters: the tabletop comes after the guests, to cover their lower parts, and the foil
 * lies on the table.
 */
const ground = [
  meadow({ horizon: 190, sky: '#cdeffb', trees: 'none', sun: 'none' }),
  ...guests,
  tabletop(TABLE, '#9cc98b'),
  picture('foil', foil, { ...BAR, y: BAR.y - 4, scaleX: 1.07 }),
];
/**
 * The nodes in the scene and those handed to SplitGame must be the same ones, hence the constant.
 * Two cuts side by side are enough for three pieces.
 */
const knives = [
  picture('knife0', knife(colours.yellow), { x: -130, y: -544, width: 220 }),
  picture('knife1', knife(colours.purple), { x: 130, y: -544, width: 220 }),
];

export default level({
  words,
  scene: [node('ground', { zIndex: -2 }, ground), ...knives],
  mark: { x: 120, y: -90 },
  rules: [
    SplitGame,
    {
      splitSpritePrefabs: food('chocolate', chocolate, outline, BAR),
      splitLine: knifeTrail,
      cutSound: snap,
      fairSound: cheer,
      // Fifteen units beside the right place, on either side, are still fair.
      winRange: [0.28, 0.385],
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
