/*
 * Checks how many blows at the bare table the stone bears: after two the level can still be won,
 * the third loses it. Each case makes its slips first and then plays the usual solution, if there
 * is still a game.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Move, tap, wait } from '../../engine';
import answer from './answer';

const { solve } = answer('-866');
/** A blow at the bare table, before the first nut comes. */
const slip: Move = async (hands) => {
  // Also true while no nut is on the table. The first nut rolls in from -450 at 300 a second, so
  // it needs more than a second to come within 100, time enough for three slips.
  await hands.until(() => hands.find('nutLayer').children.every(({ x }) => Math.abs(x) > 100));
  await tap('game')(hands);
  // The stone takes 0.06 + 0.14 seconds to go down and up, and a tap before that is ignored.
  await wait(0.2)(hands);
};

it.each([
  [2, true],
  [3, false],
])('after %i blows beside the nuts it can be won: %s', async (slips, isWon) => {
  const play = await playLevel('-866');
  await play.perform(Array.from({ length: slips }, () => slip));
  expect(play.happened('level-lost')).toBe(!isWon);
  // After a loss no new nuts roll in, so the solution would have nothing to wait for.
  if (isWon) await play.perform(solve);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isWon);
});
