/*
 * One drag that ends in the air, with the result expected of it.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the sleeper is let go in the air': [drag('sleeper', vec(-200, 200)), 'stays, no cross'],
} satisfies Deeds;
