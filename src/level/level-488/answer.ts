import { enter } from '../../component/code-safe';
import { drag, wait } from '../../engine';

export default {
  solve: [drag('safe', { on: 'photo' }, 0.8), wait(0.4), ...enter('486')],
  /** What opened another safe. */
  tempting: enter('953'),
};
