/*
 * Wipes over level -714 in long leaps and checks whether it is won. Winning needs the places
 * between two touch points to count as rubbed.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import type { Move } from '../../engine';

/** Over the painting in few, long leaps, from row to row. */
const wipe =
  (rows: readonly number[]): Move =>
  async (hands) => {
    await hands.down({ x: -170, y: rows[0] });
    // Even rows run left to right and odd ones back, so the finger changes rows straight down at
    // one edge.
    for (const [index, y] of rows.entries()) {
      await hands.move({ x: index % 2 ? 170 : -170, y });
      await hands.move({ x: index % 2 ? -170 : 170, y });
    }
    await hands.up();
  };

it.each<[string, number[], boolean]>([
  ['all rows, however quickly', [170, 20, -130], true],
  ['not the lowest', [170, 20], false],
])('a finger that has been at %s', async (_, rows, isDone) => {
  const play = await playLevel('-714');
  await play.perform([wipe(rows)]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isDone);
});
