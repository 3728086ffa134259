/*
 * A wig dropped at his feet is wrong and goes home.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the wig is let go at his feet': [drag('wig', { on: 'salesman', y: -130 }), 'not won, crossed, home'],
} satisfies Deeds;
