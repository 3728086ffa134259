/*
 * States that a coconut dropped outside its box returns home.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the coconut is let go on the sand': [drag('coconut', vec(-200, -520)), 'home, no cross'],
} satisfies Deeds;
