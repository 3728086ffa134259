/*
 * Rubbing the whole heap solves it; taps or one short stroke don't.
 */
import { rub, stroke, tap } from '../../engine';

export default {
  solve: [rub('heap')],
  tempting: [tap('heap', 3), stroke(['heap', { on: 'heap', x: 90 }])],
};
