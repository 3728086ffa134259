/*
 * Plays the level with a real stroke and checks which drops count as solving it.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke } from '../../engine';

// The first two rows differ only by the right edge, 60, which is itself outside since the
// comparison is strict. The third fails on height alone.
it.each([
  ['inside the gap', { x: 59.9, y: 50 }, true],
  ['on its edge', { x: 60, y: 50 }, false],
  ['above it', { x: -28, y: 112 }, false],
])('counts a word let go %s: %o', async (_, place, isSolved) => {
  const play = await playLevel('-1');
  const word = play.hands.find('btnMeet');
  await play.perform([stroke([word.position, place])]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isSolved);
});
