/*
 * Sorts by dragging and judges by the last sound: each drop clicks, and only a solved level plays
 * something after that.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

const SOCCER = ['imgFootball', 'imgCard', 'imgFlag'];
const GRIDIRON = ['imgClothes', 'imgHelmet', 'imgRugby'];

/**
 * Three things side by side, at x -90, 0 and 90 from the locker's middle, since an item's anchor
 * must lie inside the frame.
 */
const into = (locker: string, items: readonly string[]): Move[] =>
  items.map((item, index) => drag(item, { on: locker, x: -90 + index * 90, y: 0 }, 0.2));

it.each([
  ['either kind may have either frame', [...into('locker1', SOCCER), ...into('locker0', GRIDIRON)], 'right'],
  ['one thing is missing', [...into('locker1', SOCCER), ...into('locker0', GRIDIRON.slice(1))], 'click'],
  ['both kinds are in one frame', [...into('locker1', SOCCER), ...into('locker1', GRIDIRON)], 'click'],
])('%s', async (_, moves, answer) => {
  const play = await playLevel('-67');
  await play.perform(moves);
  await play.run(3);
  expect(play.sounds.at(-1)).toBe(answer);
});
