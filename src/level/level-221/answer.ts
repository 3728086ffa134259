/*
 * Lists a rub that solves the level and taps that tempt.
 */
import { rub, tap } from '../../engine';

export default {
  solve: [rub('ending-revealed')],
  tempting: [tap({ x: 100, y: -200 }, 3)],
};
