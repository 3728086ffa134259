/*
 * Pairs moves of the cage and a tap on the rooster with the outcome each must have, mostly that
 * nothing is won.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cage is put right by 15': [
    drag('cage', vec(-150, 0)),
    wait(0.5),
    drag('cage', { on: 'cage', x: 15 }),
    'stays',
  ],
  'the cage is let go high above the chick': [drag('cage', vec(-20, 150)), 'stays, not won'],
  'the rooster is tapped': [tap({ on: 'rooster' }), 'no cross'],
} satisfies Deeds;
