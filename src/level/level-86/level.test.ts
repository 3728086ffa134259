/*
 * Lets the trunk go at set angles and looks for the success event, at both edges of the winning
 * range and a full turn away from it.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';

// The range is 65 give or take 9.5: 55 and 75 are 10 off, 56 and 74 are 9 off. A full turn changes
// nothing: -287 counts as 73, 425 as 65.
it.each([
  [55, false],
  [56, true],
  [74, true],
  [75, false],
  [-287, true],
  [425, true],
])('a trunk let go at %d degrees', async (angle, isRight) => {
  const play = await playLevel('-86');
  await play.run(0.1);
  play.hands.find('trunk').angle = angle;
  await play.perform([tap('trunk')]);
  // At a FLOW of 2 the stream needs half a second to run out, and succeed() is called after that.
  await play.run(1);
  expect(play.happened('game_success1')).toBe(isRight);
});
