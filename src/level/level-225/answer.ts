import { tap } from '../../engine';

export default {
  solve: [tap('headC', 3), tap('third')],
  /** He looks odd enough. */
  tempting: [tap('headA', 3), tap('A'), tap('C')],
};
