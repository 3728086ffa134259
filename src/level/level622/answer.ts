import { tap } from '../../engine';

export default {
  afresh: 'the moves count from zero',
  solve: [tap('more', 9), tap('sure')],
  /** All that can be seen. */
  tempting: [tap('more', 8), tap('sure')],
};
