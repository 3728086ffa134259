/*
 * Drops the sleeper at three different spots, each in a play of its own, and compares his position
 * half a second later with the one he started from.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Place } from '../../engine';

it.each<[string, Place]>([
  ['in the air', { x: 0, y: 150 }],
  ['on the keys', { x: 20, y: -450 }],
  ['beside his seat', { x: 40, y: -80 }],
])('whoever lets him go %s finds him in another seat', async (_, place) => {
  const play = await playLevel('-573');
  const sleeper = play.hands.find('sleeper');
  // Copied before the drag, because the node's own x and y change with it.
  const { x, y } = sleeper;
  await play.perform([drag('sleeper', place)]);
  await play.run(0.5);
  expect(sleeper.y).toBe(y);
  expect(Math.abs(sleeper.x - x)).toBeGreaterThan(100);
});
