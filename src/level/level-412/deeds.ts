/*
 * Names harmless deeds and their expected outcome; the 85 is the diagonal of 60 by 60, short of
 * the 200 needed.
 */
import { tap } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the piece of cake is moved 85 aside': [shift('piece', 60, 60), 'not won, stays'],
  'the tail is tapped': [tap({ on: 'tail' }), 'not won'],
  'the cat is tapped': [tap({ on: 'cat' }), 'no cross'],
} satisfies Deeds;
