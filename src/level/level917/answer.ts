import { drag, type Move, swipe, tap, wait } from '../../engine';

/** Where everything stands once the scene is pulled aside. */
const ASIDE = { fan: -260, blown: 240, board: 0, umbrella: 240, camera: 460 };

/** Pulls the scene aside, unless the fan shows already. */
const pan: Move = async (hands) => {
  if (hands.find('fan').x >= ASIDE.fan) return;
  await swipe({ x: -100, y: 200 }, { x: 300, y: 0 }, 0.4)(hands);
  await Promise.all(Object.entries(ASIDE).map(([name, x]) => hands.changes(hands.find(name), { x })));
};

export default {
  solve: [pan, wait(0.3), tap('switch')],
  idleAgainstTheWind: [drag('umbrella', 'blown'), wait(0.7), drag('board', 'blown')],
};
