/*
 * Checks both sides of the distance of 200: at 110 the coat goes home without a cross, at about
 * 238 the level is won.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the coat is pulled 110 aside': [shift('coat', -110), 'not won, home, no cross'],
  'the coat is pulled 240 aside': [shift('coat', -60, -230), 'won'],
} satisfies Deeds;
