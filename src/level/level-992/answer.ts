import { drag, wait } from '../../engine';

export default {
  solve: [drag('redHat', 'pyjamasHead'), wait(0.3), drag('woolHat', 'coatHead')],
  tempting: [drag('redHat', 'coatHead')],
};
