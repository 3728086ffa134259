/*
 * Checks that a hat dropped on the wrong target returns to its start.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { distance, drag, wait } from '../../engine';

it.each([
  ['the wrong clothes', 'bathing'],
  ['a guest', 'guest0'],
])('a hat laid on %s goes back', async (_, place) => {
  // Measured twice: over 100 away right after the drop, then back within 0.6 s.
  const play = await playLevel('-126');
  const hat = play.hands.find('toque');
  const { position } = hat;
  await play.perform([drag('toque', place)]);
  expect(distance(hat.position, position)).toBeGreaterThan(100);
  await play.perform([wait(0.6)]);
  expect(distance(hat.position, position)).toBeCloseTo(0);
});
