/*
 * Draws one wall per case after half a second of running, then checks whether its height stops the
 * runner or lets him jump on.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drawLine } from '../../component/line-game';

it.each([
  ['a wall that hangs in front of his chest', drawLine([110, -80], [110, -280]), true],
  ['a shorter one', drawLine([110, -150], [110, -270]), true],
  ['a low one, which he jumps over', drawLine([110, -400], [110, -425]), false],
])('%s', async (_, moves, isWon) => {
  const play = await playLevel('-205');
  await play.run(0.5);
  await play.perform(moves);
  await play.run(7);
  // Exactly one of the two endings has to happen, so a round that is still undecided fails too.
  expect([play.happened('game_success1'), play.happened('level-lost')]).toEqual([isWon, !isWon]);
});
