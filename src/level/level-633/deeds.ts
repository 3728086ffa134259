/*
 * Loses with a finger that never lifts, since the ship reacts to the touch itself.
 */
import type { Deeds } from '../deeds';

export default {
  'a finger is put on the ship and stays there': [
    async (hands) => {
      await hands.down('ship');
      // The ship takes this one second to reach the ice.
      await hands.wait(1);
    },
    'lost',
  ],
} satisfies Deeds;
