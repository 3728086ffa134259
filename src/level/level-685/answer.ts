/*
 * Pulling by 400 overshoots the way of 280; 250 falls short.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('handle', { on: 'handle', y: -400 })],
  tempting: [tap('handle', 2)],
  idleNearlyOpen: [drag('handle', { on: 'handle', y: -250 })],
};
