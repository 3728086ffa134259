/*
 * Scripts the winning drag of the cow to the bowl, the tempting dishes and some moves without
 * effect.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('cow', { on: 'bowl', x: 60, y: 70 })],
  tempting: [drag('fish', 'bowl'), wait(1), tap('cow', 2), drag('cheese', 'bowl')],
  idle: [drag('bowl', 'cow'), drag('cow', { x: 250, y: -300 }), drag('fish', 'cat')],
};
