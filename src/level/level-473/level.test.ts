/*
 * Checks how many pieces count as thrown after a few drags, above all that the box stays out while
 * something lies in it.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';
import { Level_473 } from './level';

/**
 * The tray is held left of its middle, where the banana doesn't cover it.
 */
const tray = { on: 'tray', x: -85 };

it.each([
  ['full', [drag(tray, 'bin2')], 0],
  ['empty', [drag('leftover', 'bin1'), wait(0.3), drag(tray, 'bin2')], 2],
  ['and nothing twice', [drag('battery', 'bin0'), wait(0.3), drag({ on: 'bin0' }, 'bin1')], 1],
])('a box that is %s', async (_name, moves, thrown) => {
  const play = await playLevel('-473');
  await play.perform(moves);
  expect(play.root.get(Level_473).throwNum).toBe(thrown);
});
