/*
 * Pulls the cord to four lengths and checks the light, the final length and the moment of success.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

it.each([
  ['up', 100, 100, false],
  ['almost far enough', 304, 304, false],
  ['just far enough', 305, 305, true],
  ['longer than it is', 400, 350, true],
])('the cord, pulled %s, stays as long', async (_, wanted, length, isLit) => {
  const play = await playLevel('-144');
  const cord = play.hands.find('cord');
  // Pulling down is negative: from 220 to 305 takes y -85.
  await play.perform([swipe('cord', { x: 0, y: cord.height - wanted }, 0.02)]);
  expect(play.hands.find('light').active).toBe(isLit);
  await play.run(1.7);
  expect(cord.height).toBeCloseTo(length);
  // Success must come between 1.7 and 1.9 seconds after the pull, and not at all if the lamp
  // stayed dark.
  expect(play.happened('game_success1')).toBe(false);
  await play.run(0.2);
  expect(play.happened('game_success1')).toBe(isLit);
});
