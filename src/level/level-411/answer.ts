/*
 * Gives the winning and the tempting gestures; the wait of 0.3 s outlasts the boulder's 0.2 s
 * slide into the pouch.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('boulder', 'pouch'), wait(0.3), tap('sling')],
  tempting: [tap('sling'), wait(1.5), tap('sling')],
};
