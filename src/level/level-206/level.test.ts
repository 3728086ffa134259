/*
 * Checks where the hair options stand after browsing, counted in steps of 480 from the chosen
 * place, and that a wrong choice restarts the level.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap, wait } from '../../engine';

/**
 * A step takes 0.5 seconds and presses during it are ignored, hence the wait of 0.6.
 */
const browsed = (way: string, times = 1) => Array.from({ length: times }, () => [tap(way), wait(0.6)]).flat();

// The row starts as 0, 1, 2, -1. On the first step right, option 2 goes round to -2 and then moves
// to -1, while option 1 passes 2 and goes round to -2.
it.each([
  ['left', browsed('left'), [-1, 0, 1, 2]],
  ['right, where the last option has to go round first', browsed('right'), [1, -2, -1, 0]],
  ['right and back again', [...browsed('right'), ...browsed('left')], [0, 1, 2, -1]],
  ['once around', browsed('right', 4), [0, 1, -2, -1]],
])('browses to the %s', async (_, moves, slots) => {
  const play = await playLevel('-206');
  await play.perform(moves);
  const places = play.hands.find('hairRootNode').children.map(({ x }) => Math.round(x / 480));
  expect(places).toEqual(slots);
});

it('starts anew after a wrong choice', async () => {
  const play = await playLevel('-206');
  // The first second outlasts the reading pause of 0.8, in which confirm does nothing.
  await play.perform([wait(1), tap('confirm')]);
  await play.run(1);
  expect(play.happened('onRestartBtn')).toBe(true);
});
