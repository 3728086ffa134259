/*
 * Tests the wall on both sides of its limit of -230, and that a tap on its handle counts as a
 * wrong choice like one on a painting.
 */
import { drag, tap } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the wall is pushed 30 to the left': [shift('wall', -30), 'stays'],
  'the wall is pushed 100 to the left': [shift('wall', -100), 'not won'],
  'the wall is pushed 260 to the left': [shift('wall', -260), 'won'],
  "the wall's handle is tapped": [tap({ on: 'handle' }), 'crossed'],
  'a painting is carried to the penguin': [drag({ on: 'city' }, 'penguin'), 'not won, no cross'],
} satisfies Deeds;
