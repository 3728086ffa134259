/*
 * Checks the game's choice of a cell and the stroke through a finished line, each from a board set
 * up by hand. Boards are nine digits in reading order: 0 is empty, 1 the player, 2 the game.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';
import { Level_966 } from './level';

const board = async (cells: string) => {
  const play = await playLevel('-966');
  const rules = play.root.get(Level_966);
  // Only the map changes here; the marks catch up with the next move, which redraws every cell.
  rules.gameMap = [...cells].map(Number);
  return { play, rules };
};

// After the first tap the game could win at 2 or at 6 and takes the later, 6, though the player
// threatens 2. After the second, the player threatens 1, 3 and 4, and the game blocks 1.
it.each([
  ['wins rather than blocks, in the later line', '220211000', 8, '220211201'],
  ['blocks the first threat', '100002102', 2, '121002102'],
])('the game %s', async (_, before, cell, after) => {
  const { play, rules } = await board(before);
  await play.perform([tap(`cell${cell}`)]);
  // The board has to be read after the game's move, 0.5 s from the tap, but before the reset 0.5 s
  // after a win.
  await play.run(0.4);
  expect(rules.gameMap.join('')).toBe(after);
});

// The angle follows from the step between cells: 1 gives 90, 3 gives 0, 4 gives 45 and 2 gives
// -45. The stroke is centred on the line's middle cell.
it.each([
  ['a row', '011200200', 0, 90, 'cell1'],
  ['a column', '100100022', 6, 0, 'cell3'],
  ['a falling diagonal', '100010220', 8, 45, 'cell4'],
  ['a rising diagonal', '001010022', 6, -45, 'cell4'],
])('%s is struck through, then the board clears', async (_, before, cell, angle, middle) => {
  const { play, rules } = await board(before);
  await play.perform([tap(`cell${cell}`)]);
  // The stroke appears within the tap itself, so no time needs to run first.
  expect([rules.blue.active, rules.blue.angle, rules.blue.position]).toEqual([
    true,
    angle,
    play.hands.find(middle).position,
  ]);
  await play.run(0.6);
  expect([rules.blue.active, rules.gameMap.join('')]).toEqual([false, '000000000']);
});
