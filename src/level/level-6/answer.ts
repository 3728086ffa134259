import { drag, wait } from '../../engine';

export default {
  solve: [drag('big', 'mine'), wait(0.2), drag('small', 'yours')],
  /** The polite way. */
  tempting: [drag('big', 'yours'), wait(0.2), drag('small', 'mine')],
};
