/*
 * Checks that a push of 190, below the limit of 270, wins nothing.
 */
import { tap } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the boss is pushed 190 aside, and the sleeper tapped': [
    shift('boss', 190),
    tap({ on: 'sleeper' }),
    'not won',
  ],
} satisfies Deeds;
