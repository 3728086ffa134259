/*
 * Tests two ways of stopping short. A tap covers no distance, and the single stroke ends lower
 * than it began, so it doesn't count as a lift.
 */
import { stroke, swipe, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the bank is lifted, and a hand tapped': [
    swipe(vec(0, -200), vec(0, 220)),
    wait(0.7),
    tap({ on: 'left' }),
    'not won',
  ],
  'the bank is lifted and thrown down by one stroke': [
    stroke([vec(0, -200), vec(0, 100), vec(0, -250)], 0.8),
    'not won',
  ],
} satisfies Deeds;
