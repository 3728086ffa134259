/*
 * Gives moves for playing the level: two drags that carry the poster clear of the hole, a tap that
 * tempts, and a drag too short to win.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('poster', { on: 'poster', x: -60, y: -330 })],
  alsoAside: [drag('poster', { on: 'poster', x: -170 })],
  tempting: [tap('window')],
  /** A look beneath it. */
  idle: [drag('poster', { on: 'poster', y: -110 })],
};
