import { tap } from '../../engine';

export default {
  afresh: 'the moves count from zero',
  solve: [tap('addBtn', 9), tap('okBtn')],
  /** All that can be seen. */
  tempting: [tap('addBtn', 8), tap('okBtn')],
};
