/*
 * Plays the pie fight through to its end from either side, and checks when it is won and for whom.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap, wait } from '../../engine';

// Pies 1, 3 and 5 from the left come back, and so do 1, 2 and 4 from the right. The third that
// comes back ends it.
it.each<[string, number, 'left' | 'right']>([
  ['left', 5, 'right'],
  ['right', 4, 'left'],
])('whoever throws on the %s has lost after %i pies', async (thrower, pies, winner) => {
  const play = await playLevel('-418');
  // A returned pie takes about 0.9 + 0.6 seconds, and taps during an exchange are ignored, so the
  // wait must be longer.
  const throws = (count: number) => Array.from({ length: count }, () => [tap(thrower), wait(1.7)]).flat();
  await play.perform(throws(pies - 1));
  await play.run(3);
  expect(play.happened('game_success1')).toBe(false);
  await play.perform(throws(1));
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
  // The mark stands under the winner.
  const mark = play.hands.find('mark').children[0];
  expect(Math.sign(mark.x)).toBe(winner === 'left' ? -1 : 1);
});
