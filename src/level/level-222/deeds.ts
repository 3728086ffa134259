/*
 * Pairs a tap on the ground with its outcome, 'crossed'.
 */
import { tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the ground is tapped': [tap(vec(-330, -560)), 'crossed'],
} satisfies Deeds;
