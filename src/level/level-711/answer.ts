/*
 * Lists the move that solves the level, and the tempting ones.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [tap('confirm')],
  tempting: [tap('he', 3), tap('she')],
  idleByHand: [drag({ on: 'he' }, { on: 'she' }, 1)],
};
