import { drag, wait } from '../../engine';

export default {
  solve: [drag('seeds', 'head'), wait(1.5), drag('can', 'head'), wait(1.7), drag('sun', 'head')],
  tempting: [drag('0', 'head'), wait(1), drag('can', 'head'), wait(1), drag('sun', 'head')],
};
