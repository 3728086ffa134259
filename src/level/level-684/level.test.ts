/*
 * Plays strokes over the apples of the level itself and counts the joins they leave. Apples are
 * given by index, five to a row, so 0 and 5 are neighbours while 4 and 5 are not. The first apple
 * is not counted: a stroke over 0, 1, 2 and 7 gives three joins.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Point, stroke } from '../../engine';
import { apples } from './apples';
import { Level_684 } from './level';

const joinsOf = async (...strokes: readonly (readonly number[])[]) => {
  const play = await playLevel('-684');
  const way = (places: readonly number[]): Point[] => places.map((index) => apples[index]);
  await play.perform(strokes.map((places) => stroke(way(places), places.length * 0.2)));
  return play.root.get(Level_684).alreadyConnected.length;
};

// In the second case 1, 0 and 5 are joined, but the last 0 is not, since an apple goes into the
// list once.
it.each([
  ['goes from neighbour to neighbour', [[0, 1, 2, 7]], 3],
  ['comes back onto its first apple, and onto no other', [[0, 1, 0, 5, 0]], 3],
  ['joins nothing across a corner', [[0, 6]], 0],
  ['stops before the ladybird', [[15, 16, 17, 18]], 1],
  [
    'goes on from its end, wherever the finger comes down again',
    [
      [0, 1],
      [12, 7, 2, 3],
    ],
    3,
  ],
  ['takes nothing back', [[0, 1, 2, 1, 6]], 2],
] as const)('a stroke %s', async (_name, strokes, joins) => {
  expect(await joinsOf(...strokes)).toBe(joins);
});
