/*
 * Plays the level in three orders of moves and checks how each one ends.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, wait } from '../../engine';

/**
 * The meat's 0.1 is shorter than the leaf's 0.3-second glide, so the third case drops it on the
 * way.
 */
const [leaf, dinner] = [drag('leaf', 'caveman', 0.2), drag('meat', 'behind', 0.1)];

it.each<[string, readonly Move[], string]>([
  ['in the open', [drag('meat', 'caveman')], 'onRestartBtn'],
  ['behind the leaf', [leaf, wait(0.5), dinner], 'game_success1'],
  ['while the leaf is still on its way', [leaf, dinner], 'game_success1'],
])('meat %s', async (_, moves, end) => {
  const play = await playLevel('-464');
  await play.perform(moves);
  // Long enough for the restart, which is asked for after 3 seconds.
  await play.run(6);
  // Both names are looked for, so a run with two endings fails as well.
  expect(['onRestartBtn', 'game_success1'].filter((name) => play.happened(name))).toEqual([end]);
});
