import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('cow', { on: 'bowl', x: 60, y: 70 })],
  also: [drag('bowl', 'cow')],
  tempting: [drag('fish', 'bowl'), wait(1), tap('cow', 2), drag('cheese', 'bowl')],
};
