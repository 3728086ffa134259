/*
 * A tap on the background, away from the toy, must be crossed.
 */
import { tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the wall is tapped': [tap(vec(330, -560)), 'crossed'],
} satisfies Deeds;
