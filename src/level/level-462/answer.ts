/*
 * Scripted moves for the level; hair on head solves it.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('hair', 'head')],
  tempting: [drag('scissors', 'head'), drag('1', 'head'), drag('2', 'head')],
  wrongOnTheFloor: [tap({ x: 60, y: -300 })],
};
