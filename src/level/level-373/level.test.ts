import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

it.each([
  ['up', { x: 0, y: 60 }, true],
  ['up and aside', { x: -126, y: 170 }, true],
  ['down and aside', { x: 119, y: -141 }, true],
  ['aside and down', { x: 141, y: -119 }, false],
])('a swipe %s', async (_, way, isWon) => {
  const play = await playLevel('-373');
  await play.run(1);
  await play.perform([swipe('chart', way)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isWon);
});
