/*
 * Wins by bringing the letter to the target; bringing it to the lady only tempts.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('letter', 'target')],
  tempting: [drag('0', 'target'), drag('1', 'target'), drag('letter', 'lady')],
  idle: [drag('lady', 'target'), drag('snowman', 'lady')],
};
