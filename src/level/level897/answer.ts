import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe({ x: 200, y: -100 }, { x: -320, y: 10 }), wait(0.4), tap('tail')],
  tempting: [tap('cat'), wait(0.8), tap('head'), wait(0.8), tap('snake')],
};
