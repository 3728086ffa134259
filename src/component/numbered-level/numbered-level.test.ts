/*
 * Runs unsolved levels to 59 and then 61 seconds, since the hint call needs a timer strictly above
 * 60.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';

it.each([
  ['725', true],
  ['743', false],
])('after a minute, level %s calls attention to the hint: %s', async (id, isCalled) => {
  const play = await playLevel(id);
  await play.run(59);
  expect(play.happened('game_tip3')).toBe(false);
  await play.run(2);
  expect(play.happened('game_tip3')).toBe(isCalled);
});
