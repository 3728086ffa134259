/*
 * Tries her blow without any wiping first: it wins only where the mosquito is, and a mere tap on
 * her is told as wrong.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Place, tap } from '../../engine';

it.each<[string, Place, boolean]>([
  ['where it buzzes', 'mosquito', true],
  ['beside it', { on: 'mosquito', x: -110, y: -120 }, false],
])('her first blow at the steam, %s', async (_, place, isHit) => {
  const play = await playLevel('-716');
  await play.perform([drag('her', place)]);
  // Gives the blow time to play out before the win is looked for.
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isHit);
});

it('she strikes at nothing that nobody has seen', async () => {
  const play = await playLevel('-716');
  await play.perform([tap('her')]);
  expect(play.sounds).toContain('wrong');
});
