/*
 * Leads the grasshopper to the line at several distances from the middle: 45 to either side still
 * wins, 130 doesn't.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

const lead = (x: number) => drag('grasshopper', { x, y: -220 });

it.each([
  [0, true],
  [45, true],
  [-45, true],
  [130, false],
  [-130, false],
])('a grasshopper %i from the middle ties the tongues: %s', async (x, isTied) => {
  const play = await playLevel('-415');
  await play.perform([lead(x)]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isTied);
  // A win ends the case; after a miss, a second try must succeed.
  if (isTied) return;
  // It is back on its leaf, for another attempt.
  await play.perform([lead(0)]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});
