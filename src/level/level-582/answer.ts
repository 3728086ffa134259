import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('last', { on: 'last', x: 170 }), wait(0.2), tap('snail')],
  tempting: [tap('0'), wait(1)],
};
