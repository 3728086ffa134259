/*
 * Plays the counting buttons and checks the number shown and whether the success sound came.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap } from '../../engine';
import { Level622 } from './level';

it.each<[string, Move[], number, boolean]>([
  ['less than none is none', [tap('minusBtn', 2), tap('addBtn')], 1, false],
  [
    'a wrong count stays, to be mended',
    [tap('addBtn', 10), tap('okBtn'), tap('minusBtn'), tap('okBtn')],
    9,
    true,
  ],
  ['cleared, it begins anew', [tap('addBtn', 9), tap('clearBtn'), tap('okBtn')], 0, false],
])('counting: %s', async (_, moves, count, isRight) => {
  const play = await playLevel('622');
  await play.perform(moves);
  // A right answer celebrates only after the pile has risen for 0.3 seconds, so time has to pass
  // before the sound is looked for.
  await play.run(1);
  expect(play.root.get(Level622).resultLabel.string).toBe(String(count));
  expect(play.happened('game_success1')).toBe(isRight);
});
