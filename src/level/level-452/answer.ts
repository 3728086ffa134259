import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('card'), wait(1), drag('mummy', 'ladies')],
  /** A guess doesn't count, not even a good one. */
  tempting: [drag('mummy', 'gents'), drag('mummy', 'ladies')],
};
