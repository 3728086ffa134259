/*
 * A ramp that wins, and an upright wall the bull breaks.
 */
import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the bull still runs',
  // A ramp.
  solve: drawLine([-200, -450], [-90, -405], [70, -270]),
  // A wall.
  tempting: drawLine([40, -230], [40, -420]),
};
