/*
 * The solving drag moves the load 140 left and 240 down, about 278 units and well past the 100
 * that count as off.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag({ on: 'load', x: -100, y: 60 }, { on: 'load', x: -240, y: -180 })],
  tempting: [drag('0', 'river'), wait(0.4), drag('1', 'river')],
};
