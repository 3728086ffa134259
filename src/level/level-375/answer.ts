import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('hen'), wait(0.6), drag('egg', 'pan'), wait(0.6), drag('pan', 'fire')],
  /** The pan goes to the egg. */
  also: [tap('hen'), wait(0.6), drag('pan', 'egg'), wait(0.6), drag('pan', 'fire')],
  tempting: [drag('hen', 'pan'), wait(0.6), drag('hen', 'fire'), wait(0.6), drag('pan', 'fire')],
};
