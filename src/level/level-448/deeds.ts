/*
 * 60 is short of the 200 that removes the pot.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the pot is moved 60 aside': [shift('pot', -60), 'stays'],
} satisfies Deeds;
