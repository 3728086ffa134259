import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, rub } from '../../engine';

const wipe = (...names: string[]): Move[] => names.map((name) => rub(`${name}-layer`, `${name}-layer`, 30));

it.each([
  ['a small slip is forgiven', ['daub3_error', 'daub0', 'daub4', 'daub5'], true],
  ['most of what has to go is enough', ['daub0', 'daub4', 'daub5'], true],
  ['the moustache has to stay, whatever comes after it', ['daub1_error', 'daub0', 'daub4', 'daub5'], false],
])('%s', async (_name, pieces, isWon) => {
  const play = await playLevel('-419');
  await play.perform(wipe(...pieces));
  await play.run(3);
  expect([play.happened('game_success1'), play.happened('onRestartBtn')]).toEqual([isWon, !isWon]);
  expect(play.log.filter(({ name }) => name === 'onRestartBtn').length).toBe(isWon ? 0 : 1);
});
