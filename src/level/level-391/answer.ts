/*
 * Rubs off the cream and then the paint; cream alone only tempts.
 */
import { rub, tap, wait } from '../../engine';

/**
 * The order matters: onFull(0) is what lets the paint be rubbed.
 */
export default {
  solve: [rub('cream-layer'), wait(0.2), rub('paint-layer')],
  /** Only the cream. */
  tempting: [tap({ x: 260, y: -400 }), rub('cream-layer')],
};
