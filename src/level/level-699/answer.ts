/*
 * Wins by rubbing out the switch; rubbing the wind only tempts.
 */
import { drag, rub } from '../../engine';

export default {
  solve: [rub('switch-layer')],
  tempting: [rub('wind-layer')],
  wrongAtTheFan: [drag({ x: -340, y: 20 }, { x: -130, y: 20 })],
};
