/*
 * Sets up an office where the boss stands with a board in front of a sleeping colleague, while two
 * others sit at laptops. The scene list runs from back to front, so the boss comes last and his
 * board covers the sleeper. The nodes placed in the scene are the same objects that go to
 * Level_476, which gets the snores, the growl and the sleeper's picture to work on.
 */
import startled from 'noto:astonished-face';
import strict from 'noto:face-with-steam-from-nose';
import laptop from 'noto:laptop';
import busy from 'noto:persevering-face';
import busier from 'noto:tired-face';
import snoring from 'noto:zzz';
import { level } from '../../component/level';
import { clip, node, picture, playing } from '../../engine';
import { asleep, boss, colours, man, office, partOf, says, table, woman } from '../../look';
import { board } from './board';
import { Level_476 } from './level';
import words from './words';

const DESK = { y: -205, width: 225 };
/** They look over the board. */
const WORKER = { y: -32, scale: 0.95 };

const worker = [
  woman('typist', { face: busy, arms: 'hold', hair: 'bob', shirt: colours.mint }, { ...WORKER, x: -262 }),
  man('clerk', { face: busier, arms: 'hold', hair: 'spiky', shirt: colours.orange }, { ...WORKER, x: 262 }),
];
const sleeper = man(
  'sleeper',
  { face: asleep, arms: 'crossed', shirt: colours.purple },
  { y: -156, scale: 0.8 },
);
/**
 * The outer desks share x -262 and 262 with the two workers. The one at 0 is the sleeper's and
 * gets no laptop.
 */
const desks = [-262, 0, 262].map((x) => picture(`desk${x}`, table(225, 170, '#b98b68'), { ...DESK, x }));
const laptops = [-262, 262].map((x) => picture(`laptop${x}`, laptop, { x, y: -118, width: 120 }));

/**
 * Scale and angle end at 2.4 on the values they have at 0, so a repeat shows no jump.
 */
const rises = clip(
  'rises',
  2.4,
  {
    '.': {
      scale: { 0: 0.8, 1.2: [1.1, 'sineInOut'], 2.4: [0.8, 'sineInOut'] },
      angle: { 0: -6, 1.2: 6, 2.4: -6 },
    },
  },
  0,
);
const snores = picture('snores', snoring, {
  x: 62,
  y: 180,
  width: 104,
  with: [playing(rises)],
});

/** It stays clear of the snores. */
const growl = says(
  'growl',
  words.watching.zh,
  { y: 430, active: false },
  { width: 340, height: 120, tail: 'middle' },
);
/** His board and what he says go with him. The board hides the sleeper until he stands far aside. */
const bossNode = node('boss', { y: -130 }, [
  picture('board', board, { y: 132, anchorY: 1 }),
  boss('figure', { face: strict, arms: 'hips' }, { scale: 1.5 }),
  growl,
]);

/**
 * Places inside the boss's node count from his own: the board's y of 132 is 2 in the scene while
 * he stands at -130.
 */
export default level({
  words,
  scene: [
    office({ carpet: '#8fb3a4', wall: '#eef0e2' }),
    ...worker,
    sleeper,
    ...desks,
    ...laptops,
    snores,
    bossNode,
  ],
  mark: { x: 0, y: -430 },
  rules: [
    Level_476,
    { boss: bossNode, roomSprite: partOf(sleeper), roomSpriteFrame: startled, growl, snores },
  ],
});
