/*
 * Level_574 opens the apple as soon as it is touched, but dragging it on wins nothing.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the apple is carried to the water': [drag('apple', 'surface', 1), 'not won'],
} satisfies Deeds;
