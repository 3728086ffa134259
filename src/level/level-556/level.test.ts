/*
 * Makes two moves, each in a fresh play, and expects a win without the wrong sound.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it.each([
  [
    'pulled off to the left, where the screen ends soon',
    drag({ on: 'stop', x: -10, y: 215 }, { x: -366, y: -15 }),
  ],
  ['left behind when she is taken out to the front', drag('girl', { on: 'girl', y: -280 })],
])('the roof is %s', async (_, move) => {
  // The run of 7 outlasts the tweens, 0.3 + 2.5 + 0.5 + 0.5 = 3.8, and the 4.8 given to
  // `gameRight`.
  const play = await playLevel('-556');
  await play.perform([move]);
  await play.run(7);
  expect(play.happened('game_success1')).toBe(true);
  expect(play.sounds).not.toContain('wrong');
});
