/*
 * Pairs two downward swipes with their outcomes: 70 stays under the level's limit of 140, 180
 * passes it.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a swipe of 70 down': [swipe('chart', vec(0, -70)), 'not won'],
  'a swipe of 180 down': [swipe('chart', vec(0, -180), 0.3), 'won'],
} satisfies Deeds;
