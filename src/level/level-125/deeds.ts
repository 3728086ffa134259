/*
 * Dropped at 300, the handset's own x is 336, under 340.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the phone is let go at 300': [drag('handset', vec(300, -230)), 'not won'],
} satisfies Deeds;
