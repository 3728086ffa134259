/*
 * An attempt at level 1119 with three level swipes, which must not count as pulls.
 */
import { swipe, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'three swipes aside': [
    wait(1.3),
    ...[0, 1, 2].flatMap(() => [swipe('sleeve', vec(-130, 0), 0.3), wait(0.4)]),
    'not won',
  ],
} satisfies Deeds;
