import { drag, type Move, tap } from '../../engine';
import { ARRIVED } from './level';

/** Pulls her to whoever bakes, wherever she stands. */
const part: Move = async (hands) => {
  await drag('she', { on: 'she', x: ARRIVED + 80 - hands.find('she').x }, 1)(hands);
};

export default {
  solve: [part],
  tempting: [drag('she', { on: 'she', x: -200 }, 1), tap('he')],
  idleHalfWay: [drag('she', { on: 'she', x: 150 })],
  idleByThePizza: [drag({ on: 'pizza' }, 'she')],
};
