/*
 * Wins with two taps on the artist, 0.5 s apart to match the click lock on the change. The
 * tempting moves tap him only once and then turn to the audience.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('artist'), wait(0.5), tap('artist')],
  tempting: [tap('artist'), tap({ x: 0, y: -480 }, 4)],
};
