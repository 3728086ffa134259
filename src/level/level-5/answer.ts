/*
 * The solving drag ends at x -30, beyond OPEN at -60.
 */
import { drag, tap, vec } from '../../engine';

export default {
  solve: [drag('portrait', vec(-30, 40))],
  tempting: [tap('portrait', 3)],
  idleUp: [drag('portrait', { on: 'portrait', y: 160 })],
};
