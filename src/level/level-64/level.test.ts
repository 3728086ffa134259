/*
 * Plays level -64 by taps alone and checks whether the win event comes. A case holds a title, the
 * moves and the expected result.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap, wait } from '../../engine';

// The order of the taps decides which digit gets which slot, so 5 before 1 must not win.
it.each<[string, Move[], boolean]>([
  ['in their order', [tap('1'), tap('5')], true],
  ['one after the other, after a wrong pair', [tap('3'), tap('0'), wait(1), tap('1'), tap('5')], true],
  ['one put back', [tap('3'), wait(0.3), tap('3'), wait(0.3), tap('1'), tap('5')], true],
  ['the wrong way round', [tap('5'), tap('1')], false],
])('numbers can be tapped like keys: %s', async (_, moves, isWon) => {
  const play = await playLevel('-64');
  await play.perform(moves);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isWon);
});
