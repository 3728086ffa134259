/*
 * Checks that tapping holes one after another never wins, while three fingers that stay down do.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'one finger taps hole after hole': [
    ...[0, 1, 2, 0, 1, 2].map((hole) => tap({ on: `hole${hole}`, y: -40 })),
    'not won',
  ],
  'two fingers stay where they tapped the mole, and the third one taps it': [
    wait(0.3),
    async (hands) => {
      // Fingers are lifted only after the loop, since a lift would open its hole.
      for (const finger of [1, 2, 3]) {
        await hands.down('mole', finger);
        await hands.wait(0.3);
      }
      for (const finger of [1, 2, 3]) await hands.up(finger);
    },
    'won',
  ],
} satisfies Deeds;
