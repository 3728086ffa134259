/*
 * Scripted touches: two rightward drags that win, and a leftward one that leaves the dancer
 * upright.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag({ x: -70, y: 20 }, { x: 130, y: 0 }, 0.8)],
  alsoInAFlick: [drag({ x: -70, y: 20 }, { x: 170, y: 20 }, 0.05)],
  tempting: [tap('touch', 2), drag({ x: -70, y: 20 }, { x: -260, y: 0 }, 0.8)],
};
