/*
 * Plays one courtship with a suitor who is only touched, up to the restart.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { hold } from '../../engine';

it('a suitor who is left alone rises, misses her, and the level begins anew, once', async () => {
  const play = await playLevel('-404');
  const suitor = play.hands.find('suitor');
  const { x, y } = suitor;
  await play.perform([hold('suitor', 0.1)]);
  await play.run(5.8);
  // He arrives after 6 seconds, and the restart follows one second later.
  expect(play.happened('onRestartBtn')).toBe(false);
  await play.run(4);
  expect(suitor.x).toBe(x);
  // 40 units a second for 6 seconds; -1 digits allows 5 either way.
  expect(suitor.y - y).toBeCloseTo(240, -1);
  expect(play.log.filter(({ name }) => name === 'onRestartBtn')).toHaveLength(1);
  expect(play.happened('game_success1')).toBe(false);
});
