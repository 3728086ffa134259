/*
 * Strikes a wrong nail before or between the right two and expects the sound of the mistake and
 * still the win.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap, wait } from '../../engine';

it.each([
  ['before', ['nail2', 'nail4', 'nail1']],
  ['between', ['nail4', 'nail3', 'nail1']],
])('a wrong nail %s the right ones is only a slip', async (_when, nails) => {
  const play = await playLevel('-703');
  // A wrong nail sinks for 0.2 and shows its slip 0.4 later, so a wait of 1 covers both.
  await play.perform(nails.flatMap((nail) => [tap(nail, 2), wait(1)]));
  await play.run(1);
  expect(play.sounds).toContain('wrong');
  expect(play.happened('game_success1')).toBe(true);
});
