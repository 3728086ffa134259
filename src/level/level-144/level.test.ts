import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe, tap } from '../../engine';

it.each([
  ['up, springs back', 100, 140, false],
  ['longer than it is', 400, 350, true],
])('the cord, pulled %s', async (_, wanted, length, isLit) => {
  const play = await playLevel('-144');
  const cord = play.hands.find('cord');
  await play.perform([swipe('cord', { x: 0, y: cord.height - wanted }, 0.02)]);
  expect(play.hands.find('light').active).toBe(isLit);
  await play.run(1.7);
  expect(cord.height).toBeCloseTo(length);
  expect(play.happened('game_success1')).toBe(false);
  await play.run(0.2);
  expect(play.happened('game_success1')).toBe(isLit);
});

it.each([
  ['a tap on the cord', tap('cord')],
  ['a tap on the lamp', tap('lamp')],
  ['a short pull', swipe('cord', { x: 0, y: -50 }, 0.2)],
])('%s pulls the cord all the way', async (_, move) => {
  const play = await playLevel('-144');
  await play.perform([move]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});
