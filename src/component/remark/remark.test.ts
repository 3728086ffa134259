/*
 * Checks in three levels that a remark shows after its move, is gone after the win, and stays away
 * when the move is repeated.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap } from '../../engine';
import { answerOf } from '../../level/rooms';

test.each([
  ['-459', 'stuck', drag('0', 'ship')],
  ['-219', 'wish', tap('beach')],
  ['903', 'sigh', drag('salad', 'mother')],
])('what is said in passing in level %s goes with the win, and is said no more', async (id, name, move) => {
  const play = await playLevel(id);
  const { solve } = await answerOf(id);
  const bubble = play.hands.find(name);
  await play.run(0.5);
  await play.perform([move]);
  await play.run(0.8);
  expect(bubble.active).toBe(true);
  await play.perform(solve);
  // The bubble is hidden from within its running tween, which needs a moment to notice the win.
  await play.run(0.1);
  expect(bubble.active).toBe(false);
  await play.perform([move]);
  expect(bubble.active).toBe(false);
});
