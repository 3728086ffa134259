/*
 * Lists play-throughs as taps, drags and waits, each ending in the outcome expected of it: wrong
 * or early taps don't win, and tapping a bystander earns no cross.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Once the cover is gone, 0.5 s pass and five tweens of 0.2 s follow, so she is unmasked 1.5 s
 * later. A wait of 1.1 is meant to fall into the trembling, one of 3 after it.
 */
export default {
  'the pot is tapped, and then the guest': [tap('pot'), wait(2.5), tap(vec(232, -94)), 'not won'],
  'the guest is tapped while she only trembles': [
    drag('pot', { on: 'pot', x: 60, y: 120 }),
    wait(1.1),
    tap({ on: 'guest' }),
    'not won',
  ],
  'another guest is tapped': [
    drag('pot', { on: 'pot', x: 60, y: 120 }),
    wait(3),
    tap({ on: 'actor' }),
    'no cross',
  ],
} satisfies Deeds;
