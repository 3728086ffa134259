import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap } from '../../engine';
import { Level622 } from './level';

it.each<[string, Move[], number, boolean]>([
  ['less than none is none', [tap('less', 2), tap('more')], 1, false],
  ['a wrong count stays, to be mended', [tap('more', 10), tap('sure'), tap('less'), tap('sure')], 9, true],
  ['cleared, it begins anew', [tap('more', 9), tap('clear'), tap('sure')], 0, false],
])('counting: %s', async (_, moves, count, isRight) => {
  const play = await playLevel('622');
  await play.perform(moves);
  await play.run(1);
  expect(play.root.get(Level622).resultLabel.string).toBe(String(count));
  expect(play.happened('game_success1')).toBe(isRight);
});
