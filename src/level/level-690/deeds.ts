/*
 * A tap that misses the cage must be crossed.
 */
import { tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a tap beside the cage': [tap(vec(0, -500)), 'crossed'],
} satisfies Deeds;
