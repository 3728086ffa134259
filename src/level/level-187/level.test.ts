/*
 * Tries four gestures on the closed outer doll and reads the opacity of its top: 0 if it flew off,
 * 255 if it stayed. One finger, a sideways spread and a spread of 48, just short of the limit,
 * must all leave it shut.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, spread } from '../../engine';

it.each<[string, Move, number]>([
  ['one finger', drag('doll0', { x: 0, y: 300 }), 255],
  ['two fingers that part sideways', spread('doll0', { x: 400, y: 0 }), 255],
  ['two fingers that part a little', spread('doll0', { x: 0, y: 48 }), 255],
  ['two fingers that part upwards', spread('doll0', { x: 0, y: 300 }), 0],
])('the first doll after %s', async (_, move, left) => {
  const play = await playLevel('-187');
  await play.perform([move]);
  // Longer than the 0.7 seconds of flight, so the fading is over.
  await play.run(1);
  expect(play.hands.find('doll0/top').opacity).toBe(left);
  // One spread opens one doll, though the next listens at once.
  expect(play.hands.find('doll1/top').opacity).toBe(255);
});
