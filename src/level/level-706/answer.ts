import { drag, wait } from '../../engine';

export default {
  solve: [drag('battery', 'torch'), wait(0.4), drag('torch', 'hands')],
  /** Light on what stands in the dark. */
  also: [drag('battery', 'torch'), wait(0.4), drag('torch', 'dark')],
  tempting: [drag('torch', 'hands'), wait(0.3), drag('battery', 'hands')],
};
