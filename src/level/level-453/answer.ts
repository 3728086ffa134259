import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('door2'), tap('sheep')],
  /** A finger sweeps over the grass, and the sheep is in its way. */
  also: [tap('door2'), drag({ x: -350, y: -420 }, { x: 150, y: -80 }, 0.6)],
  tempting: [tap('sheep'), wait(1.2), tap('sheep'), wait(1.2), tap('occupied')],
};
