import { stroke } from '../../engine';
import { WAY } from './path';

export default {
  solve: [stroke(WAY, 2.4)],
  /** Straight through the hedge. */
  tempting: [stroke([WAY[0], WAY[5]], 0.6)],
};
