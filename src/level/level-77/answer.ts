/*
 * Finds both clues, then answers B; the tempting run answers too early.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('knot'), tap('rocket'), wait(0.3), tap('btnB')],
  tempting: [tap('btnB'), wait(0.3), tap('knot'), tap('btnB'), wait(0.3), tap('rocket'), tap('btnA')],
};
