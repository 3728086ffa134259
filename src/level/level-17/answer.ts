import { findPart } from '../../component/peephole';
import { drag, wait } from '../../engine';

export default {
  solve: [0, 1, 2, 3].flatMap((index) => [findPart(`piece${index}`, `hole${index}`), wait(0.3)]),
  /** Its form doesn't fit the edge. */
  tempting: [drag('piece0', 'hole3'), wait(0.3), drag('piece0', 'hole3')],
};
