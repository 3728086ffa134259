/*
 * Plays of awkward situations in the digit puzzle. A key tells what happens in words, and its list
 * holds moves with pauses, closed by a string that names the expected outcome.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Each wait is longer than the 0.2 a digit takes to slide into place, so the drag after it finds
 * the digit at rest.
 */
export default {
  'a digit is let go in a full place': [
    drag('0', 'slot0'),
    wait(0.4),
    drag('1', { on: 'slot0', x: 20 }),
    wait(0.3),
    'stays',
  ],
  'the right digit is laid over a wrong one, and the second is brought, twice': [
    drag('3', 'slot0'),
    wait(0.5),
    drag('1', 'slot0'),
    wait(0.5),
    drag('5', 'slot1'),
    wait(1.5),
    drag('5', 'slot1'),
    'won',
  ],
  'a digit lies in the first slot before it goes into its own': [
    drag('5', 'slot0'),
    wait(0.5),
    drag('5', 'slot1'),
    wait(0.5),
    drag('1', 'slot0'),
    'won, no cross',
  ],
  'a digit is laid over one that is out of its slot, and that one goes into the other slot': [
    drag('5', 'slot0'),
    wait(0.4),
    drag('5', vec(200, -200)),
    drag('1', 'slot0'),
    wait(0.4),
    drag('5', 'slot1'),
    'won, no cross',
  ],
} satisfies Deeds;
