/*
 * Solves level 71 by finding the pillow first; the wait of 0.8 outlasts its flight of 0.5 seconds.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('belly2'), wait(0.8), tap('btnB')],
  tempting: [tap('btnB'), wait(0.3), tap('belly2'), wait(0.8), tap('btnA')],
};
