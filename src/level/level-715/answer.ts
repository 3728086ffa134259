/*
 * Rubbing her face solves it; taps and one stroke tempt.
 */
import { rub, stroke, tap } from '../../engine';

export default {
  solve: [rub('chocolate')],
  tempting: [tap('chocolate', 3), stroke(['chocolate', { on: 'chocolate', x: 90 }])],
};
