/*
 * Checks that a long enough downward swipe opens nothing when it starts on the tail.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the tail beside the cupboard is swiped down': [
    swipe({ on: 'tail', x: 30, y: 20 }, vec(0, -90)),
    'not won',
  ],
} satisfies Deeds;
