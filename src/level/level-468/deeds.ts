/*
 * Tries two moves that mustn't decide anything: the grass shifted 50, short of the 120 needed, and
 * a loose thing dropped on the pot.
 */
import { drag } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the grass is moved 50 aside': [shift('grass', 50), 'not won, stays'],
  'a thing is let go on the pot': [drag({ on: '0' }, 'pot'), 'no cross'],
} satisfies Deeds;
