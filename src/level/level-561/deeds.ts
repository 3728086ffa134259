/*
 * Checks that two pulls at tails and a tap on the sow don't win.
 */
import { swipe, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'one of the three is pulled out by its tail': [
    swipe(vec(-72, 30), vec(0, 90)),
    wait(0.5),
    swipe(vec(-152, 0), vec(0, 90)),
    wait(0.5),
    tap('sow'),
    'not won',
  ],
} satisfies Deeds;
