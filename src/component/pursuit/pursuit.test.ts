/*
 * Checks with the search itself that every board can be won and in how many moves, and in a played
 * level that dragging moves nobody.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, wait } from '../../engine';
import { fifteenSpots, Pursuit, policeCatchThiefConfig, shortestCatch, sixSpots } from '.';

test.each([
  [sixSpots, [4, 5, 3, 0]],
  [fifteenSpots, [11, 14, 10, 6, 5, 1]],
])('the police need as few moves as this', ({ mapData, policePosIndex, thiefPosIndex }, moves) => {
  // Only the number of moves is compared, since another way may be just as short.
  expect(shortestCatch(mapData, policePosIndex, thiefPosIndex)).toHaveLength(moves.length);
});

test('on the other boards the thief can be caught, too', () => {
  const lengths = Object.values(policeCatchThiefConfig).map(
    ({ mapData, policePosIndex, thiefPosIndex }) =>
      shortestCatch(mapData, policePosIndex, thiefPosIndex)?.length,
  );
  // In the order of the table, -687 first. A board without a catch would give undefined here.
  expect(lengths).toEqual([4, 5, 4, 6, 4]);
});

test('the police are sent by a tap, and not dragged', async () => {
  const play = await playLevel('-682');
  // Spot 4 is joined to 3, so a tap there would have sent the police.
  await play.perform([drag('lidRoot/3', 'lidRoot/4'), wait(1)]);
  expect(play.root.get(Pursuit).policePosIndex).toBe(3);
});
