/*
 * Plays the level with two fingers to show that the order of letting go decides it: the spoon wins
 * if the rattle is still held at that moment, and not if the rattle went first.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import type { Move } from '../../engine';

/** Holds the rattle and brings the spoon in small steps; this thumb is lifted first. */
const feed =
  (lifted: 'rattle' | 'spoon'): Move =>
  async (hands) => {
    await hands.down('rattle', 0);
    await hands.down('spoon', 1);
    // Sixty steps lead from (-236, -423) to (0, -10), in front of the baby.
    for (let step = 1; step <= 60; step++) await hands.move({ x: -240 + 4 * step, y: -430 + 7 * step }, 1);
    await hands.up(lifted === 'rattle' ? 0 : 1);
    await hands.up(lifted === 'rattle' ? 1 : 0);
  };

it.each([
  ['spoon', true],
  ['rattle', false],
] as const)('the %s is let go first', async (lifted, isFed) => {
  const play = await playLevel('743');
  await play.perform([feed(lifted)]);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(isFed);
});
