/*
 * Holding for 1.4 seconds passes the 1.2 needed; the switch stops nothing.
 */
import { hold, tap } from '../../engine';

export default {
  solve: [hold('grip', 1.4)],
  tempting: [tap('switch', 3)],
  wrong: [tap({ x: 330, y: -560 })],
};
