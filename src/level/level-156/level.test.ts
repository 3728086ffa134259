/*
 * Plays the level with the hammer left lying on the hand.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { distance, drag, tap, wait } from '../../engine';

it('a hammer that has rested on the hand stays there, and the hand can be finished all the same', async () => {
  const play = await playLevel('-156');
  // 1.5 seconds outlast the 0.6 before the strike; three taps then finish the hand.
  await play.perform([drag('hammer', 'hand'), wait(1.5), tap('hand'), tap('hand'), tap('hand'), wait(3)]);
  expect(distance(play.hands.find('hammer').position, play.hands.find('hand').position)).toBeCloseTo(0);
  expect(play.happened('game_success1')).toBe(true);
});
