/*
 * Plays single drags and looks for the success sound, first with the bucket itself, then with her
 * rod or line.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Place, wait } from '../../engine';

it.each([
  ['her', 'girl', true],
  ['the shore', { x: 60, y: -420 }, false],
])('the whole bucket, carried to %s', async (_, where, isWon) => {
  const play = await playLevel('-449');
  await play.perform([drag({ on: 'bucket', y: -30 }, where), wait(2.5)]);
  expect(play.happened('game_success1')).toBe(isWon);
  // Checked in both rows: the bucket has to be back at its x, won or not.
  expect(play.hands.find('bucket').x).toBeCloseTo(62);
});

// The first and last rows take the rod at the same point, so only the place of release differs.
it.each<[string, Place, Place, boolean]>([
  ['the rod to the bucket', { on: 'rod', x: 40, y: 50 }, 'bucket', true],
  ['the line to the bucket', { on: 'line', y: 220 }, 'bucket', true],
  ['the rod over the lake', { on: 'rod', x: 40, y: 50 }, { x: 100, y: -400 }, false],
])('she catches one with %s', async (_, from, into, isCaught) => {
  const play = await playLevel('-449');
  await play.perform([drag(from, into)]);
  // The catch is pulled up a second after the bite, so the sound can't be expected at once.
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isCaught);
});
