/*
 * Checks that, once both clues are found, the swimmers themselves are no answers: tapping the man
 * draws no cross, and tapping the boy wins nothing.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'all is found, and the other one tapped': [
    tap('e0'),
    wait(0.5),
    tap('e1'),
    wait(0.7),
    tap('loud'),
    'no cross',
  ],
  'all is found, and the boy himself tapped': [
    tap('e0'),
    wait(0.5),
    tap('e1'),
    wait(0.7),
    tap('quiet'),
    'not won',
  ],
} satisfies Deeds;
