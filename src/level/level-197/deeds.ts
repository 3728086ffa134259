/*
 * The two walks lie on either side of ARRIVED: 150 falls short of it, 250 gets past.
 */
import { drag, vec } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'she is led 150 to the right': [shift('she', 150), 'not won'],
  'she is led 250 to the right': [shift('she', 250), 'won, no cross'],
  'the pizza is let go in the air': [drag({ on: 'pizza' }, vec(-100, 150)), 'no cross'],
  'the pizza is carried to her': [drag({ on: 'pizza' }, 'she'), 'not won'],
} satisfies Deeds;
