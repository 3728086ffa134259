/*
 * Solves by looking behind the fern before accusing; the tempting order accuses first.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('fern'), wait(0.8), tap('btnA')],
  tempting: [tap('roleL'), wait(0.3), tap('btnA'), wait(0.3), tap('fern'), wait(0.8), tap('roleR')],
};
