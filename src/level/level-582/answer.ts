import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('last', { on: 'last', x: 170 }), wait(0.2), tap('snail')],
  also: [tap({ on: 'snail', x: -40, y: 10 })],
  tempting: [tap('0'), wait(1), tap('last')],
};
