/*
 * Checks two edges of the swipe rule: downwards counts as choosing, too early here, while upwards
 * on an uncovered glass does nothing.
 */
import { swipe, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a covered glass is swiped down': [swipe('glasses/2', vec(0, -90)), 'crossed'],
  'all glasses are uncovered, and a wrong one swiped up': [
    ...[0, 1, 2, 3].map((glass) => swipe(`glasses/${glass}`, vec(0, 120))),
    wait(0.5),
    swipe('glasses/1', vec(0, 90)),
    'no cross',
  ],
} satisfies Deeds;
