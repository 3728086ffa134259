/*
 * Plays short series of taps on one level and compares the tubes' contents and the index of the
 * lifted tube with what is expected.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap } from '../../engine';
import { ArrangeBallGame } from './game';

/** Taps tubes of the second level, whose maps is 2121, 1212 and an empty one. */
async function tapped(...tubes: number[]) {
  const play = await playLevel('-503');
  const game = play.hands.find('game').get(ArrangeBallGame);
  await play.perform(tubes.map((tube) => tap(`tube${tube}`)));
  // A move takes 0.5 s, 0.1 over the tube and 0.4 down, so it has ended by then.
  await play.run(1);
  const lifted = game.pipleList.findIndex((tube) => tube.isTouchBall);
  // An empty tube joins to nothing, hence the space at the end of '2121 1212 '; -1 means no ball
  // is up.
  return [game.pipleList.map(({ types }) => types.join('')).join(' '), lifted];
}

test.each([
  ['a second tap puts the ball back', [0, 0], '2121 1212 ', -1],
  ['a full tube refuses the ball, and its own is lifted', [0, 1], '2121 1212 ', 1],
  ['an empty tube has nothing to lift', [2, 2], '2121 1212 ', -1],
  ['a ball may lie on another kind', [0, 2, 1, 2], '212 121 12', -1],
  ['after a move the next tap lifts', [0, 2, 0], '212 1212 1', 0],
])('%s', async (_, taps, balls, lifted) => {
  expect(await tapped(...taps)).toEqual([balls, lifted]);
});
