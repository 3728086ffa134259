/*
 * Expects a tap on the floor to end as 'crossed'.
 */
import { tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the floor is tapped': [tap(vec(60, -300)), 'crossed'],
} satisfies Deeds;
