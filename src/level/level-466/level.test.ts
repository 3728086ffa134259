/*
 * Taps the guest without touching the cover first, runs 2 s more, and expects her vampire picture
 * and the success event.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

it('she is the vampire, garlic or not', async () => {
  const play = await playLevel('-466');
  await play.perform([tap('guest')]);
  await play.run(2);
  expect(play.hands.find('vampire').active).toBe(true);
  expect(play.happened('game_success1')).toBe(true);
});
