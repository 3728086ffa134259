/*
 * Wins by the clock alone, and tempts with taps on princesses.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('clock')],
  tempting: [tap('princess1'), tap('princess5', 2), tap('princess3')],
};
