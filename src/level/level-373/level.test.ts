import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

it.each([
  ['141 up', { x: 0, y: 141 }, true],
  ['141 down and 119 aside', { x: 119, y: -141 }, true],
  ['139 down', { x: 0, y: -139 }, false],
  ['141 down and 122 aside', { x: 122, y: -141 }, false],
])('a swipe of %s', async (_, way, isWon) => {
  const play = await playLevel('-373');
  await play.run(1);
  await play.perform([swipe('chart', way)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isWon);
});
