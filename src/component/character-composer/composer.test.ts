/*
 * Checks the box test alone, then whole plays of level -342, where parts are dropped at offsets
 * from their reference places and submitted.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, tap } from '../../engine';
import { checkRectRectInclude } from '.';

const box = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

it.each([
  ['inside', box(10, 10, 20, 20), true],
  ['touching an edge', box(0, 10, 20, 20), false],
  ['across an edge', box(90, 10, 20, 20), false],
  ['round it', box(-10, -10, 200, 200), true],
])('a part %s the frame', (_, part, isIn) => {
  expect(checkRectRectInclude(part, box(0, 0, 100, 100))).toBe(isIn);
});

const put = (part: number, x = 0, y = 0): Move => drag({ on: `part${part}` }, { on: `refPart${part}`, x, y });

it.each([
  ['a little off against each other', [put(0, 12, -12), put(1, -12)], true],
  ['moved as a whole', [put(0, 40, -25), put(1, 30, -25)], true],
  ['70 off against each other', [put(0), put(1, 0, -70)], false],
  ['one still outside', [put(0)], false],
])('parts %s: solved %s', async (_, moves, isSolved) => {
  const play = await playLevel('-342');
  await play.perform([...moves, tap('submit')]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isSolved);
});
