import { drag, type Move, swipe, tap, wait } from '../../engine';

/** Pulls the scene aside, unless the fan shows already. */
const pan: Move = async (hands) => {
  if (hands.find('fan').x < -260) await swipe({ x: -100, y: 200 }, { x: 300, y: 0 }, 0.4)(hands);
};

export default {
  solve: [pan, wait(0.3), tap('switch')],
  idleAgainstTheWind: [drag('umbrella', 'blown'), wait(0.7), drag('board', 'blown')],
};
