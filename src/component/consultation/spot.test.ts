import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';

const BESIDE = { on: 'sore', x: -60, y: 90 };

it.each([
  ['before anybody has seen it', [tap('sore')], false],
  [
    'through the glass that shows a part of it',
    [drag('glass/lens', BESIDE), wait(0.3), tap({ on: 'glass/lens', x: 60, y: -90 })],
    true,
  ],
  [
    'once the glass has passed it',
    [drag('glass/lens', BESIDE), drag('glass/lens', { x: -200, y: 250 }), tap('sore')],
    true,
  ],
])('a finger on the sore spot, %s', async (_, moves, isFound) => {
  const play = await playLevel('-41');
  await play.perform(moves);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isFound);
});
