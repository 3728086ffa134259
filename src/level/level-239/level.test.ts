import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

it.each([
  [600, false],
  [601, true],
])('rubbing %i units in all makes her laugh: %s', async (far, laughs) => {
  const play = await playLevel('-239');
  const feather = play.hands.find('feather0');
  for (const way of [300, far - 300]) {
    await play.perform([drag({ x: -150, y: -500 }, { x: way - 150, y: -500 })]);
  }
  expect(feather.angle).toBeCloseTo(89);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(laughs);
});
