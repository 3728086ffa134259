/*
 * Describes touches that must not be mistaken for an answer, or for a meal.
 */
import { drag, stroke, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Only a tap claims that a fish is the biggest. Letting go after a drag claims nothing, hence no
 * cross there.
 */
export default {
  'the largest fish is tapped': [tap('fish3'), 'crossed'],
  'a small fish comes to the edge of the largest': [
    stroke(['fish0', vec(-300, -335), vec(0, -335)], 1),
    'stays',
  ],
  'a fish rests on the edge of the next one, and is pulled on': [
    drag('fish0', { on: 'fish1', x: -95 }),
    wait(0.5),
    drag('fish0', 'fish1'),
    'no cross',
  ],
} satisfies Deeds;
