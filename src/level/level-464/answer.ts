import { drag, wait } from '../../engine';

export default {
  solve: [drag('leaf', 'caveman'), wait(0.6), drag('meat', 'behind')],
  tempting: [drag('meat', 'caveman')],
};
