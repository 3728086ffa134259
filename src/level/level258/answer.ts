/*
 * Pulls the belt 480 to the left, then taps the fourth box.
 */
import { drag, tap } from '../../engine';

export default {
  tapTells: 'a tap says that this box stands on the far right',
  solve: [drag('case3', { on: 'case3', x: -480 }), tap('case4')],
  tempting: [tap('case3'), tap('case1')],
};
