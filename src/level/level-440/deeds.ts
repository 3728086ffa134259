/*
 * Checks that eight sideways swipes along the thread don't win the level.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the thread is pulled sideways': [
    ...Array.from({ length: 8 }, () => swipe('thread-end', vec(250, 0), 1)),
    'not won',
  ],
} satisfies Deeds;
