/*
 * Puts two fingers on the ant 40 units apart, moves them to 220 apart and expects that nothing is
 * won.
 */
import type { Deeds } from '../deeds';

export default {
  'two fingers on the ant go apart': [
    async (hands) => {
      await hands.down({ on: 'target', x: -20 }, 0);
      await hands.down({ on: 'target', x: 20 }, 1);
      await hands.move({ on: 'target', x: -110 }, 0);
      await hands.move({ on: 'target', x: 110 }, 1);
      await hands.up(0);
      await hands.up(1);
    },
    'not won',
  ],
} satisfies Deeds;
