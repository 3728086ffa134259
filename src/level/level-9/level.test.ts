/*
 * Checks how near a window must come to its place, and that the picture behind it doesn't travel
 * along.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag } from '../../engine';

// The first case is about 21 away in a straight line and still counts, so each direction is
// measured by itself, with a limit near 15.
it.each([
  ['just near enough', { x: 14.9, y: -14.9 }, true],
  ['a little too far to the side', { x: 15.2, y: 0 }, false],
  ['a little too high', { x: 0, y: 15.2 }, false],
])('a window %s', async (_, off, isFound) => {
  const play = await playLevel('-9');
  const [window, next] = ['window0', 'window1'].map((name) => play.hands.find(name));
  await play.perform([drag('window0', { on: 'kite', ...off })]);
  // A find hides this window and brings out the next; a miss changes neither.
  expect([window.active, next.active]).toEqual([!isFound, isFound]);
});

// The part is a child of the window, so it would move along if nothing moved it back.
it('what a window shows stays in its place on the screen', async () => {
  const play = await playLevel('-9');
  const part = play.hands.find('window0/part');
  const home = part.worldPosition;
  await play.perform([drag('window0', { x: -120, y: 30 })]);
  expect(part.worldPosition.x).toBeCloseTo(home.x);
  expect(part.worldPosition.y).toBeCloseTo(home.y);
});
