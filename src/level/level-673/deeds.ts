/*
 * Checks that the banana returns without a cross, while a cake dropped too low is crossed.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the banana is offered': [drag('banana', vec(-190, 130)), 'home, no cross'],
  'the cake is let go at his feet': [
    tap('dome'),
    wait(0.3),
    drag('cake', { on: 'boy', y: -60 }),
    'not won, crossed, home',
  ],
} satisfies Deeds;
