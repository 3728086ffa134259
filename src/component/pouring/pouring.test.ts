/*
 * Plays level -22 with lines that hold the hearts back in different ways, and checks whether the
 * loss is reported.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { wait } from '../../engine';
import { drawLine } from '../line-game';

it.each([
  ['a roof that keeps all hearts away', drawLine([-340, 100], [0, 180], [340, 100]), true],
  ['one wall, along which they gather', drawLine([-225, 100], [-225, -440]), false],
])('%s', async (_, moves, isLost) => {
  const play = await playLevel('-22');
  await play.perform(moves);
  // Just past the 12 seconds of patience after the last line, so one look has been taken.
  await play.run(14);
  expect(play.happened('level-lost')).toBe(isLost);
});

it('a lid on which they pile up, while a few lie at his feet', async () => {
  const play = await playLevel('-22');
  const wall = (x: number) => drawLine([x, -100], [x, -440]);
  await play.perform([...wall(-225), ...wall(225), wait(0.3)]);
  await play.perform(drawLine([-350, 200], [-225, 0], [225, 0], [350, 200]));
  // A clog shows only when two looks, 12 seconds apart, count the same number, so the run covers
  // both.
  await play.run(30);
  expect(play.happened('level-lost')).toBe(true);
});
