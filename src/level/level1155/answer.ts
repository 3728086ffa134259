/*
 * Plays book1's winning lift of 250, a sideways miss, and tempting wrong turns.
 */
import { drag, swipe, tap, wait } from '../../engine';

export default {
  solve: [drag('book1', { on: 'book1', y: 250 }, 0.3)],
  wrongAside: [swipe('book1', { x: -130, y: 0 }, 0.3)],
  tempting: [swipe('book2', { x: 0, y: 190 }, 0.3), wait(0.7), tap('teacher')],
};
