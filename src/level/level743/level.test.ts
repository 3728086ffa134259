import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import type { Move } from '../../engine';

/** Holds the rattle and brings the spoon in small steps; the first thumb to be lifted has held this. */
const feed =
  (lifted: 'rattle' | 'spoon'): Move =>
  async (hands) => {
    await hands.down('rattle', 0);
    await hands.down('spoon', 1);
    for (let step = 1; step <= 60; step++) await hands.move({ x: -240 + 4 * step, y: -430 + 7 * step }, 1);
    await hands.up(lifted === 'rattle' ? 0 : 1);
    await hands.up(lifted === 'rattle' ? 1 : 0);
  };

it.each(['rattle', 'spoon'] as const)(
  'a calm thumb feeds the baby, also when the %s is let go first',
  async (lifted) => {
    const play = await playLevel('743');
    await play.perform([feed(lifted)]);
    await play.run(3);
    expect(play.happened('game_success1')).toBe(true);
  },
);
