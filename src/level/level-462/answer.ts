import { drag, wait } from '../../engine';

export default {
  solve: [drag('hair', 'head')],
  also: [drag('scissors', 'hair'), wait(0.5), drag('hair', 'head')],
  tempting: [drag('scissors', 'head'), drag('1', 'head'), drag('2', 'head')],
};
