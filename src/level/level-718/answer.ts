/*
 * The painting solves it slightly off centre; the clock or a partial cover doesn't.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('painting', { x: -50, y: 150 })],
  tempting: [
    drag('0', { x: -60, y: 140 }),
    drag('painting', { x: 60, y: 100 }),
    drag('painting', { x: -60, y: -100 }),
  ],
};
