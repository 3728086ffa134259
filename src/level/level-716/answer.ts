/*
 * Rubbing off the steam solves it; tapping it and then her is wrong.
 */
import { rub, stroke, tap } from '../../engine';

export default {
  solve: [rub('steamed', 'steamed', 26)],
  tempting: [tap('steamed', 3), stroke(['steamed', { on: 'steamed', x: 90 }])],
  wrongToAskHer: [tap({ on: 'steamed', x: 40, y: 30 }), tap('her')],
};
