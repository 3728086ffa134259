/*
 * Solves with the cushion on the footprint; the dish only tempts.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('cushion', 'footprint')],
  tempting: [tap('dish')],
  idleWithGuest: [drag('cushion', 'guest')],
};
