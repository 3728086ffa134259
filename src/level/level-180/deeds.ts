/*
 * Lets the coin go in mid-air and expects it back home.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the coin is let go in the air': [drag('coin', vec(-100, 250)), 'home, no cross'],
} satisfies Deeds;
