/*
 * Tests a drag that leaves the poster partly over the hole: it has to go back home.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the poster is moved 110 down': [shift('poster', 0, -110), 'not won, home'],
} satisfies Deeds;
