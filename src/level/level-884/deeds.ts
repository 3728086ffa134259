/*
 * Checks both sides of the limit: about 98 stays, 197 wins.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the cloth is pulled 100 down': [shift('cloth', -40, -90), 'not won, stays'],
  'the cloth is pulled 200 down': [shift('cloth', -80, -180), 'won'],
} satisfies Deeds;
