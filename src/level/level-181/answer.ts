import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('cross', 'close'), wait(0.4), tap('close')],
  tempting: [tap('close', 3), drag('cross', 'bin'), wait(0.3), tap({ on: 'bin' })],
};
