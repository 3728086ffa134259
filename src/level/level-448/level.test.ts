/*
 * Plays the level with food or tin, with the pot hanging or gone, and tells apart three results:
 * wrong, nothing and won.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

/**
 * About 272 from its place, so beyond 200; the wait lets the pot fade before the next move.
 */
const away = [drag('pot', { on: 'pot', x: -80, y: -260 }), wait(0.6)];

it.each([
  ['the food while the pot hangs in its way', 'wrong', [drag('0', 'fire')]],
  ['a tin, with or without the pot', 'wrong', [...away, drag('1', 'fire')]],
  ['the food beside the open fire', 'nothing', [...away, drag('0', { x: -250, y: -500 })]],
  ['the food over the open fire', 'won', [...away, drag('0', 'fire')]],
])('%s: %s', async (_, result, moves) => {
  const play = await playLevel('-448');
  const home = play.hands.find('1').position;
  await play.perform([...moves, wait(0.45)]);
  expect(play.hands.find('errorNode').active).toBe(result === 'wrong');
  // The tin has to be home again even in the row that moved it.
  expect(play.hands.find('1').position).toEqual(home);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(result === 'won');
});
