import { drag, swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe({ x: -100, y: 200 }, { x: 300, y: 0 }, 0.4), wait(0.3), tap('switch')],
  idleAgainstTheWind: [drag('umbrella', 'blown'), wait(0.7), drag('board', 'blown')],
};
