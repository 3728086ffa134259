import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('hen'), wait(0.6), drag('egg', 'pan'), wait(0.6), drag('pan', 'fire')],
  tempting: [drag('hen', 'pan'), wait(0.6), drag('hen', 'fire'), wait(0.6), drag('pan', 'fire')],
};
