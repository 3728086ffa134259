/*
 * Tries three ways of pulling the plug and checks whether the cable comes out.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move } from '../../engine';

/**
 * The first finger is down before the second one moves, because a pull counts only while the
 * player is held.
 */
const twoHands: Move = async (hands) => {
  await hands.down('player', 0);
  await hands.down({ on: 'line1', x: 61, y: -50 }, 1);
  await hands.move({ on: 'line1', x: 0, y: -50 }, 1);
  await hands.up(1);
  await hands.up(0);
};

it.each<[string, readonly Move[], boolean]>([
  ['by its cable alone', [drag({ on: 'line1', x: 61, y: -50 }, { on: 'line1', x: 0, y: 100 })], false],
  ['by one finger from the player on', [drag('player', { on: 'player', x: -40, y: 120 })], true],
  ['by two hands', [twoHands], true],
])('the plug is pulled %s', async (_, moves, isOut) => {
  const play = await playLevel('-143');
  await play.perform(moves);
  // The loose cable is shown only by a pull that succeeds, so it tells whether the plug is out.
  expect(play.hands.find('line2').active).toBe(isOut);
});
