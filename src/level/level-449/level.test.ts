import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

it.each([
  ['her', 'girl', true],
  ['the shore', { x: 60, y: -420 }, false],
])('the whole bucket, carried to %s', async (_, where, isWon) => {
  const play = await playLevel('-449');
  await play.perform([drag({ on: 'bucket', y: -30 }, where), wait(2.5)]);
  expect(play.happened('game_success1')).toBe(isWon);
  expect(play.hands.find('bucket').x).toBeCloseTo(62);
});
