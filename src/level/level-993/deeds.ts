/*
 * Checks that moving the box brings no cross and that the cat can be stopped on its way home.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * After 0.05 seconds the cat is still moving; the wait of 1 would show it going on.
 */
export default {
  'the box is carried to the cat': [drag({ on: 'box' }, 'cat'), 'not won, no cross'],
  'the box is let go on the grass': [drag({ on: 'box' }, vec(0, -480)), 'no cross'],
  'the cat is tapped on its way home': [
    drag('cat', vec(-200, 200)),
    wait(0.05),
    tap({ on: 'cat' }),
    wait(1),
    'stays',
  ],
} satisfies Deeds;
