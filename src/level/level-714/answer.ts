/*
 * Rubbing the whole painting solves it; taps only tempt.
 */
import { rub, stroke, tap } from '../../engine';

export default {
  solve: [rub('painting')],
  tempting: [tap('painting', 3), stroke(['painting', { on: 'painting', x: 90 }])],
};
