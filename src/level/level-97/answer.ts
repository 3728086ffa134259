/*
 * Wins by rubbing the stone; the tempting moves pull upwards twice.
 */
import { drag, rub } from '../../engine';

export default {
  solve: [rub('boulder-layer')],
  tempting: [drag({ x: 0, y: -20 }, { x: 0, y: 300 }), drag({ x: 0, y: -20 }, { x: 0, y: 300 })],
};
