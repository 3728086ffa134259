import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, tap, wait } from '../../engine';

it.each<[string, Move[], boolean]>([
  ['the towel on one end of the pillow', [drag('towel', { on: 'pillow', x: 100 })], true],
  ['the pillow brought to the towel', [drag('pillow', 'towel')], true],
  ['the towel on something else', [drag('towel', 'ring')], false],
  ['a bow tie on the towel', [drag('bow-tie', 'towel')], false],
  ['the ring', [tap('ring')], false],
])('%s', async (_, moves, isFood) => {
  const play = await playLevel('17');
  await play.perform([...moves, wait(1)]);
  expect([play.happened('game_success1'), play.sounds.includes('wrong')]).toEqual([isFood, !isFood]);
});
