import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap } from '../../engine';

const GRASS = { x: -100, y: -480 };

it.each([
  ['5', [drag('three', GRASS)], true],
  ['35', [drag('five', { on: 'three', x: 80 })], false],
  ['3, as that hides the 5', [drag('five', 'three')], true],
  ['nothing', [drag('three', GRASS), drag('five', { x: 0, y: -300 })], true],
])('a sign that says %s', async (_, moves, hits) => {
  const play = await playLevel('-562');
  await play.perform([...moves, tap('fire')]);
  await play.run(5);
  expect(play.happened('game_success1')).toBe(hits);
});
