/*
 * Plays the level with four ways of pressing him and checks that the badge shows, and the level is
 * won, only after one unbroken second.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { hold, type Move, stroke, tap } from '../../engine';

/**
 * 1.3 seconds in all, but the move leaves his frame after 0.5, which resets the counter.
 */
const slideOff: Move = async (hands) => {
  await hands.down('man');
  await hands.wait(0.5);
  await hands.move('weman');
  await hands.wait(0.8);
  await hands.up();
};

// Two presses of 0.6 would make 1.2 if release didn't set the counter back to 0.
it.each<[string, readonly Move[], number]>([
  ['for a second and more', [hold('man', 1.1)], 1],
  ['too shortly, twice', [hold('man', 0.6), hold('man', 0.6)], 0],
  ['by a finger that slides off', [slideOff], 0],
  ['by one that stays on him', [stroke(['man', { on: 'man', x: 60, y: 60 }], 1.2)], 1],
])('the badge after he was pressed %s', async (_, moves, shown) => {
  const play = await playLevel('-168');
  await play.run(0.1);
  await play.perform(moves);
  // Longer than the 0.1 seconds in which the badge grows or shrinks, so its scale is exactly 1 or
  // 0.
  await play.run(0.3);
  expect(play.hands.find('delete').scale).toBe(shown);
  if (shown) await play.perform([tap('delete')]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(shown === 1);
});
