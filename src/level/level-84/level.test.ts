/*
 * Plays level 84 to pin down what counts as an upward swipe and what happens to all other touches.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { swipe, wait } from '../../engine';

// The length must exceed 50, so 51 uncovers and 50 does not. An exact diagonal still counts as up.
it.each([
  ['up, just long enough', { x: 0, y: 51 }, true],
  ['up, but too short', { x: 0, y: 50 }, false],
  ['up as much as sideways', { x: 60, y: 60 }, true],
  ['down', { x: 0, y: -90 }, false],
])('a swipe %s', async (_, way, isUncovered) => {
  const play = await playLevel('-84');
  const paper = play.hands.find('glasses/2/paper');
  // Taken before the swipe, because the paper does not start at 0.
  const { y } = paper;
  // The wait outlasts the 0.3 seconds of the rising paper.
  await play.perform([swipe('glasses/2', way), wait(0.4)]);
  expect(paper.y - y).toBeCloseTo(isUncovered ? 142.008 : 0);
  // Before all can be seen, whoever chooses is wrong.
  expect(play.hands.find('errorNode').active).toBe(!isUncovered);
});

it('any touch that is no upward swipe chooses a glass, once all can be seen', async () => {
  const play = await playLevel('-84');
  for (const glass of ['0', '1', '2', '3']) await play.perform([swipe(`glasses/${glass}`, { x: 0, y: 90 })]);
  // With no glass covered, even a downward swipe chooses, and glass 0 is the right one.
  await play.perform([swipe('glasses/0', { x: 0, y: -90 }), wait(4)]);
  expect(play.happened('game_success2')).toBe(true);
});
