/*
 * The solution aims 80 beyond ARRIVED, since she must get past that mark, not just reach it.
 */
import { drag, tap } from '../../engine';
import { ARRIVED } from './level';

export default {
  // To whoever bakes, wherever she stands.
  solve: [drag('she', { x: ARRIVED + 80, y: -330 }, 1)],
  tempting: [drag('she', { on: 'she', x: -200 }, 1), tap('he')],
  idleHalfWay: [drag('she', { on: 'she', x: 150 })],
  idleByThePizza: [drag({ on: 'pizza' }, 'she')],
};
