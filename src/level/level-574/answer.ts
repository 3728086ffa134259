import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('apple'), wait(1), drag('worm', 'reach')],
  // The guest is pulled out of its apple and held to where the line goes into the water, however slowly.
  also: [drag('apple', 'surface', 2)],
  tempting: [tap({ on: 'bucket' }), tap('apple'), drag('worm', { on: 'worm', x: 120, y: 60 })],
};
