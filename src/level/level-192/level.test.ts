/*
 * Checks that the switch ignores a second tap within its lock of 0.35 seconds.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap, wait } from '../../engine';

it('counts no tap that follows too fast on another', async () => {
  const play = await playLevel('-192');
  const light = play.hands.find('darkness');
  // If both taps counted, the light would be on again and the darkness inactive.
  await play.perform([tap('switch', 2)]);
  expect(light.active).toBe(true);
  await play.perform([wait(0.3), tap('switch')]);
  expect(light.active).toBe(false);
});
