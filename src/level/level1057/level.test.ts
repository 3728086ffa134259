/*
 * Plays the drags with the nose last, then runs 1.5 seconds, longer than the one-second delay in
 * succeed.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it('the hat suits either of the two', async () => {
  const play = await playLevel('1057');
  await play.perform([drag('moon', 'head'), drag('bucket', 'secondHat'), drag('carrot', 'nose')]);
  await play.run(1.5);
  expect(play.happened('game_success1')).toBe(true);
});
