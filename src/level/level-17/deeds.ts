/*
 * States what must follow when a piece is let go on a wrong hole: it stays, without a cross.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a piece is let go on the hole of another': [drag('piece0', 'hole3'), 'stays, no cross'],
} satisfies Deeds;
