/*
 * Plays through ways of clearing the table that must not win: dragging the face itself, swiping
 * the mouth sideways, and carrying the bin to the food.
 */
import { drag, swipe, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The moves run in order, and the text at the end states the expected outcome.
 */
export default {
  'the face is thrown away with the rest': [
    drag('0', 'bin'),
    drag('1', 'bin'),
    drag('face', 'bin'),
    'not won',
  ],
  'his mouth is swiped to the right': [
    drag('0', 'bin'),
    drag('1', 'bin'),
    swipe('face', vec(90, 0)),
    drag(vec(22, 28), 'bin'),
    'not won',
  ],
  'the bin is carried to the food, and to his face': [
    ...['0', '1', 'face'].flatMap((food) => [drag({ on: 'bin' }, food), wait(0.4)]),
    'not won',
  ],
} satisfies Deeds;
