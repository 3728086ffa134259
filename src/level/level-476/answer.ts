/*
 * Pushes the boss 300 aside, past the limit of 270; 250 falls short.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('boss', { on: 'boss', x: 300 })],
  tempting: [tap('boss'), drag('boss', { on: 'boss', x: 250 }), tap({ on: 'sleeper' })],
  idle: [tap({ on: 'typist' })],
};
