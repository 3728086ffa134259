import { rub, stroke, tap } from '../../engine';

export default {
  solve: [rub('steamed', 'steamed', 26)],
  /** The steam shows that it is there, and she has the racket. */
  also: [tap({ on: 'steamed', x: 40, y: 30 }), tap('her')],
  alsoByPointing: [tap({ on: 'steamed', x: 40, y: 30 }, 2)],
  tempting: [tap('steamed', 3), stroke(['steamed', { on: 'steamed', x: 90 }])],
};
