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
  ['a little off, slip into their places', [put(0, 45, -45), put(1, -60)], true],
  ['moved as a whole', [put(0, 75, -40), put(1, 55, -30)], true],
  ['let go across the edge of the frame, are drawn in', [put(0, 0, 84), put(1)], true],
  ['too far apart', [put(0, 0, -100), put(1)], false],
  ['one still outside', [put(0)], false],
])('parts %s: solved %s', async (_, moves, isSolved) => {
  const play = await playLevel('-342');
  await play.perform([...moves, tap('submit')]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isSolved);
});
