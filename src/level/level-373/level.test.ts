/*
 * Plays swipes just inside and just outside both limits of the level: 145 and 135 around 140
 * upright, 115 and 125 around 120 aside.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

it.each([
  ['up', { x: 0, y: 145 }, true],
  ['that is short', { x: 0, y: 135 }, false],
  ['down and a little aside', { x: 115, y: -160 }, true],
  ['down and far aside', { x: 125, y: -160 }, false],
])('a swipe %s', async (_, way, isWon) => {
  const play = await playLevel('-373');
  await play.run(1);
  await play.perform([swipe('chart', way)]);
  // The turn hands 0.8 to gameRight, so the success is looked for after a longer run than that.
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isWon);
});
