import { countTo } from '../../component/counter';
import { tap } from '../../engine';

export default {
  solve: [countTo(9, { shown: 'count', more: 'addBtn', less: 'minusBtn' }), tap('okBtn')],
  /** All that can be seen. */
  tempting: [tap('addBtn', 8), tap('okBtn')],
};
