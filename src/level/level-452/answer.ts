import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('card'), wait(1), drag('mummy', 'ladies')],
  /** Nobody has read who she is. */
  tempting: [drag('mummy', 'ladies'), tap({ on: 'ladies' }), drag('mummy', 'gents')],
};
