/*
 * Plays level 213 with the towel alone, to show that wiping around the face is enough to bring on
 * the second step.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke } from '../../engine';

it('the face is clean, and needs no towel', async () => {
  const play = await playLevel('-213');
  // Round it, from ear to ear, and over the belly.
  const ring = Array.from({ length: 25 }, (_, index) => {
    // Steps of 15 degrees from the top; the 25th point closes the circle.
    const angle = Math.PI * (0.5 + index / 12);
    return { x: 150 * Math.cos(angle), y: 90 + 150 * Math.sin(angle) };
  });
  // Zigzags across the belly, from -60 down to -240.
  const belly = Array.from({ length: 10 }, (_, row) => ({ x: row % 2 ? 170 : -170, y: -60 - row * 20 }));
  await play.perform([stroke(['towel', ...ring, ...belly], 3)]);
  expect(play.hands.find('skin').active).toBe(true);
});
