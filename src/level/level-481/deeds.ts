/*
 * Pushes the bin by less and by more than the 150 it needs.
 */
import { type Deeds, shift } from '../deeds';

/**
 * After 190 the bin is at x 262, and the win moves it to 205.
 */
export default {
  'the one in front is pushed 60 aside': [shift('5', 60), 'not won, home, no cross'],
  'the one in front is pushed 190 aside': [shift('5', 190), 'won'],
} satisfies Deeds;
