import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drawLine } from '../line-game';

it.each([
  ['a roof that keeps all hearts away', drawLine([-340, 100], [0, 180], [340, 100]), true],
  ['one wall, along which they gather', drawLine([-225, 100], [-225, -440]), false],
])('%s', async (_, moves, isLost) => {
  const play = await playLevel('-22');
  await play.perform(moves);
  await play.run(14);
  expect(play.happened('level-lost')).toBe(isLost);
});
