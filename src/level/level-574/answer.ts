import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('apple'), wait(1), drag('worm', 'reach')],
  tempting: [tap({ on: 'bucket' }), tap('apple'), drag('worm', { on: 'worm', x: 120, y: 60 })],
};
