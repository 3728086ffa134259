import { tap } from '../../engine';

export default {
  solve: [tap('more', 9), tap('sure')],
  /** All that can be seen. */
  tempting: [tap('more', 8), tap('sure')],
};
