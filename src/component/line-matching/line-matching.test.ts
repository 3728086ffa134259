import { expect, it } from 'vitest';
import { type Play, playLevel } from '../../../test/play';
import { type Move, tap } from '../../engine';
import { LineMatching2, pairAnswer } from '.';

const boardOf = (play: Play) => play.root.getComponentsInChildren(LineMatching2)[0];
/** Taps pictures by their keys: "12" is the third one of the second row. */
const tapAll = (keys: string): Move[] => keys.split(' ').map((key) => tap(`${key[0]}/${key[1]}`));

it.each([
  ['two neighbours are joined', '', '00 12', ['00-12']],
  ['a picture two rows away is a new choice', '', '00 22', ['22']],
  ['another one of the same row as well', '', '00 01', ['01']],
  ['an outer picture completes a pair', '10-21', '00', ['00-10-21']],
  ['the middle of a chain dissolves it', '00-10-20', '10', ['10']],
  ['its end leaves the others joined', '00-10-20', '20 22', ['00-10-22']],
])('%s', async (_, before, taps, after) => {
  const play = await playLevel('101');
  const board = boardOf(play);
  if (before) board.currentMatchingData = [before];
  await play.perform(tapAll(taps));
  expect(board.currentMatchingData).toEqual(after);
});

it('a wrong board is shown in red, cleared, and can be solved then', async () => {
  const play = await playLevel('101');
  const board = boardOf(play);
  await play.perform(tapAll('00 10 20 01 12 21 02 11 22'));
  expect(board.currentMatchingData).toHaveLength(3);
  await play.run(0.5);
  await play.perform([tap('0/0')]);
  await play.run(0.5);
  expect([board.currentMatchingData, board.currentLineData]).toEqual([[], '']);
  await play.perform(tapAll('00 10 20 01 11 21 02 12 22'));
  await play.run(1);
  expect(play.log.filter(({ name }) => name === 'game_success1')).toHaveLength(1);
});

it('on two sides a new line takes the place of the old one', async () => {
  const play = await playLevel('-111');
  await play.perform(pairAnswer.tempting.slice(0, 1));
  await play.perform(pairAnswer.solve);
  await play.run(1);
  expect(play.happened('game_success1')).toBe(true);
});
