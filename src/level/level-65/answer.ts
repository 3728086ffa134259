import { tap } from '../../engine';

export default {
  solve: [tap('1'), tap('2'), tap('3')],
  /** Real trees, a real balloon, a real fence. */
  tempting: ['tree0', 'tree3', 'balloon0', 'fence'].map((name) => tap({ on: name })),
};
