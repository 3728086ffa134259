/*
 * Pairs runs of taps with the outcome expected: an early tap on the snail gives no cross, and the
 * turtle's own picture doesn't win.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the snail is tapped at once': [tap('runners/snail'), 'no cross'],
  'all is found, and the tortoise itself tapped': [
    tap('knot'),
    tap('rocket'),
    wait(0.3),
    tap('turtle'),
    'not won',
  ],
} satisfies Deeds;
