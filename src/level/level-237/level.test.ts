/*
 * Tests the snapping distance of the window from both sides of its limit of 50, and that the
 * garden keeps its place in the world meanwhile.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

// 51 leaves the window at x -40, where it stays; 49 leaves it at -38, from where it moves on to 11
// and wins.
it.each([
  [51, false],
  [49, true],
])('a window that hangs %i units beside its place: %s', async (beside, isNear) => {
  const play = await playLevel('-237');
  const window = play.hands.find('window');
  const edge = { x: window.x - 60, y: window.y + 70 };
  const garden = play.hands.find('garden').worldPosition;
  await play.perform([drag(edge, { x: edge.x + 11 - beside - window.x, y: edge.y + 155 - window.y })]);
  await play.run(0.4);
  expect(window.x).toBeCloseTo(isNear ? 11 : 11 - beside);
  expect(play.hands.find('garden').worldPosition.x).toBeCloseTo(garden.x);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isNear);
});
