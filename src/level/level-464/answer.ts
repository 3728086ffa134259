import { drag, wait } from '../../engine';

export default {
  solve: [drag('leaf', 'caveman'), wait(0.6), drag('meat', 'behind')],
  alsoHeFetchesIt: [drag('leaf', 'caveman'), wait(0.6), drag('leaf', 'meat')],
  tempting: [drag('meat', 'caveman')],
};
