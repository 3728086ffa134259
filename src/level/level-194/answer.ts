import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe({ on: 'box', y: 130 }, { x: 0, y: -220 })],
  also: [tap({ on: 'box', y: 130 })],
  tempting: [tap('chocolate0'), wait(0.7), tap('chocolate1'), wait(0.7), tap('chocolate2')],
};
