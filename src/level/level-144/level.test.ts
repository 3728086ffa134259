import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe, tap } from '../../engine';

it.each([
  ['a little too short, springs back', 224, 140, false],
  ['just long enough', 225, 225, true],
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

it.each(['cord', 'lamp'])('a mere tap on the %s pulls the cord, too', async (name) => {
  const play = await playLevel('-144');
  await play.perform([tap(name)]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});
