import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('water', 'wind')],
  /** Water on a fire, and then whatever is left. */
  tempting: [drag('water', 'demon'), wait(0.4), drag('wind', 'demon')],
  wrongHelp: [tap('extinguisher')],
};
