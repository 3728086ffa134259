/*
 * Plays a picture from which some pieces have to be wiped and others have to stay, and checks for
 * each choice whether the level is won or lost.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, rub } from '../../engine';

const wipe = (...names: string[]): Move[] => names.map((name) => rub(`${name}-layer`, `${name}-layer`, 30));

/**
 * Pieces without `_error` in their names: all four have to go.
 */
const SCRIBBLES = ['daub0', 'daub4', 'daub5', 'daub7'];

it.each([
  ['a small slip is forgiven', ['daub3_error', ...SCRIBBLES], true, false],
  ['nothing that has to go may be left out', SCRIBBLES.slice(1), false, false],
  ['the moustache has to stay, whatever comes after it', ['daub1_error', ...SCRIBBLES], false, true],
])('%s', async (_name, pieces, isWon, isLost) => {
  const play = await playLevel('-419');
  await play.perform(wipe(...pieces));
  await play.run(3);
  expect([play.happened('game_success1'), play.happened('onRestartBtn')]).toEqual([isWon, isLost]);
  // `happened` does not tell how often, so the restarts are counted.
  expect(play.log.filter(({ name }) => name === 'onRestartBtn').length).toBe(isLost ? 1 : 0);
});
