/*
 * Checks that each single drag ends in the right outcome at the right time: the outcome must be
 * absent 0.1 seconds before the given moment and present 0.1 seconds after it.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

// The 3.1 is the sum of the steps in Level_183: 0.3 for the spell to reach the demon, then 0.3,
// 0.5 and 2 in gameError3(). Whoever changes those times must change it here.
it.each<[string, Move, string, number]>([
  ['wind meets water', drag('wind', 'water'), 'game_success1', 5.7],
  ['wind alone fans the fire', drag('wind', 'demon'), 'onRestartBtn', 3.1],
  ['water alone is drunk', drag('water', 'demon'), 'onRestartBtn', 3.1],
])('%s', async (_, move, outcome, seconds) => {
  const play = await playLevel('-183');
  await play.perform([move]);
  await play.run(seconds - 0.1);
  expect(play.happened(outcome)).toBe(false);
  await play.run(0.2);
  expect(play.happened(outcome)).toBe(true);
});
