/*
 * Solves by dragging the tube to its place; taps don't move it.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('tube', 'place')],
  tempting: [tap('tube', 2), drag('tube', { x: 150, y: -200 })],
};
