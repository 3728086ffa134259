/*
 * Tests the push on both sides of the limit of 69: 42 leaves the level undecided, 90 wins.
 */
import { drag } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the sideboard is pushed 42 aside': [shift('sideboard', 42), 'not won'],
  'the sideboard is pushed 90 aside': [shift('sideboard', 90), 'won'],
  'the plug is carried to the pig': [drag('plug', 'pig'), 'no cross'],
} satisfies Deeds;
