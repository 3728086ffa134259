/*
 * Lists two attempts at level 183 with their expected outcomes; in the first, one spell on the
 * demon already makes the level busy, so the second can't change the loss.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'both spells go at the demon, one after the other': [
    drag('water', 'demon'),
    wait(0.4),
    drag('wind', 'demon'),
    'not won, lost',
  ],
  'the extinguisher is let go on the ground': [drag({ on: 'extinguisher' }, vec(0, -450)), 'no cross'],
} satisfies Deeds;
