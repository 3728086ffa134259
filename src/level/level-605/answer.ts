/*
 * Solves by dragging up past the end, where the knob stops; 100 up from the bottom falls short.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('knob', { on: 'knob', y: 300 })],
  tempting: [tap({ on: 'mouse' })],
  idle: [drag('knob', { on: 'knob', y: -200 }), drag('knob', { on: 'knob', y: 100 })],
};
