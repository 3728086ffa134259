import { drag, wait } from '../../engine';

export default {
  solve: [drag('peel', 'spot'), wait(3)],
  tempting: [drag('stop', 'spot'), wait(3)],
};
