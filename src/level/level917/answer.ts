import { add, drag, type Move, tap, wait } from '../../engine';

/** Where the fan stands once the scene is pulled aside. */
const ASIDE = -260;

/** Pulls the scene aside, unless the fan shows already. */
const pan: Move = async (hands) => {
  const way = ASIDE - hands.find('fan').x;
  const besideHer = add(hands.find('blown').position, { x: -100, y: 200 });
  if (way > 60) await drag(besideHer, add(besideHer, { x: way, y: 0 }))(hands);
};

export default {
  solve: [pan, wait(0.3), tap('switch')],
  idleAgainstTheWind: [drag('umbrella', 'blown'), wait(0.7), drag('board', 'blown')],
};
