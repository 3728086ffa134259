/*
 * Plays the canal level with one swipe per case and checks whether the success event occurs, so
 * that each bank yields in its outward direction and not in the other.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe } from '../../engine';

const [UPPER, LOWER] = [
  { x: -200, y: 20 },
  { x: 160, y: -330 },
];

it.each([
  ['upper', 'up', UPPER, 120, true],
  ['upper', 'down', UPPER, -120, false],
  ['lower', 'down', LOWER, -120, true],
  ['lower', 'up', LOWER, 120, false],
])('the %s bank pushed %s frees the ship', async (_, _way, place, y, isFree) => {
  const play = await playLevel('-459');
  await play.perform([swipe(place, { x: 0, y })]);
  // Longer than the 3.3 handed to gameRight, so a late success would also show up in the cases
  // that expect none.
  await play.run(5);
  expect(play.happened('game_success1')).toBe(isFree);
});
