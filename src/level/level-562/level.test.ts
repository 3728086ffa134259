/*
 * Moves the digits about, fires, and checks whether the win follows from what the sign then says.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

/**
 * Far from both nails, so a digit dropped here counts no longer.
 */
const GRASS = { x: -100, y: -480 };
/**
 * Where the nails are, in the scene's coordinates.
 */
const [FIRST, SECOND] = [
  { x: -86, y: 214 },
  { x: -4, y: 214 },
];
/**
 * 30 is within the 40 at which a nail still catches.
 */
const SLIPS = ['five', 'three'].map((digit) => drag(digit, { on: digit, y: -30 }));

it.each([
  ['5', [drag('three', GRASS)], true],
  ['35', [drag('five', GRASS), drag('three', FIRST), wait(0.2), drag('five', SECOND)], false],
  ['5, as the 3 has barely left its nail', [drag('three', { on: 'three', y: -50 })], true],
  ['53 again, as both have slipped back onto their nails', SLIPS, false],
  ['3, as its nail holds no other digit', [drag('five', 'three')], true],
  ['nothing', [drag('three', GRASS), drag('five', { x: 0, y: -300 })], true],
])('a sign that says %s', async (_, moves, hits) => {
  const play = await playLevel('-562');
  await play.perform([...moves, tap('fire')]);
  // Enough for both ends: a win is due after 1.8 seconds, a miss takes 2.3.
  await play.run(5);
  expect(play.happened('game_success1')).toBe(hits);
});
