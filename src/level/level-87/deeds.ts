/*
 * Draws one wide roof, then waits five seconds before the check 'no cross'.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'one roof keeps the snow off all of them': [drag(vec(-320, -60), vec(320, -60), 0.8), wait(5), 'no cross'],
} satisfies Deeds;
