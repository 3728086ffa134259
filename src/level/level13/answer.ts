/*
 * Carrying the words to the ring wins; the other moves don't.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('words', 'ring', 0.8)],
  tempting: [drag('words', { x: 200, y: -60 })],
  idleWithBrush: [drag('brush', 'ring')],
};
