/*
 * Solves by dragging the right number; tapping it is expected to do nothing.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('rightItem', 'place')],
  tempting: [drag('2', 'place')],
  idleTapped: [tap('rightItem')],
};
