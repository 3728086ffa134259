/*
 * Lists two winning orders, pan to fire and fire to pan, and several moves that must not win.
 */
import { drag, tap, wait } from '../../engine';

/**
 * Each wait of 0.6 outlasts the 0.3 that the egg needs to fly to its nest, or to fade in the pan.
 */
const fill = [tap('hen'), wait(0.6), drag('egg', 'pan'), wait(0.6)];

export default {
  solve: [...fill, drag('pan', 'fire')],
  /** The fire goes under the pan. */
  also: [...fill, drag('fire', 'pan')],
  tempting: [drag('hen', 'pan'), wait(0.6), drag('hen', 'fire'), wait(0.6), drag('pan', 'fire')],
  wrongEmptyPan: [tap('hen'), wait(0.6), drag('pan', 'egg')],
};
