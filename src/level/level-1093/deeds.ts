/*
 * Drops the cat in mid-air, and drags the uncovered orange, which must not win without a tap.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cat is let go in the air': [drag('cat', vec(-250, 200), 0.6), 'stays, no cross'],
  'the orange is dragged': [
    drag('cat', vec(-230, -480)),
    drag('pumpkin', vec(230, -480)),
    drag('orange', { on: 'orange', y: -150 }),
    'not won',
  ],
} satisfies Deeds;
