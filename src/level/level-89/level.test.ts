/*
 * Checks that a wrong mark is neither sent back nor moved, and that it doesn't keep the right one
 * out of the cell.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';

const TICK = { x: -285, y: -350 };
const CROSS = { x: -285, y: -470 };

it('a mark that does not fit lies where it was dropped, also when the right one takes the cell', async () => {
  const play = await playLevel('-89');
  const centre = play.hands.find('5').position;
  const corner = { on: '5', x: 40, y: 20 };
  const marks = play.hands.find('marks');
  // 40 and 20 off the centre is still inside a cell of 172 by 142.
  await play.perform([drag(TICK, corner), wait(0.3)]);
  // The mark touched last is the last child.
  const tick = marks.children.at(-1)!;
  expect(tick.x).toBeCloseTo(centre.x + 40);
  await play.perform([drag(CROSS, { on: '5', x: -30, y: 0 }), wait(0.3)]);
  // The accepted cross has slid from 30 beside the centre right onto it, within the 0.3 seconds.
  expect(marks.children.at(-1)!.position).toEqual(centre);
  expect(tick.x).toBeCloseTo(centre.x + 40);
});
