import { findAll } from '../../component/hidden-things';
import { tap } from '../../engine';

export default {
  solve: findAll('1', '2', '3'),
  /** Real trees, a real balloon, a real fence. */
  tempting: ['tree0', 'tree3', 'balloon0', 'fence'].map((name) => tap({ on: name })),
};
