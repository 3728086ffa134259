/*
 * Solves the level by holding him 1.2 seconds, past the one second needed, before tapping the
 * badge.
 */
import { hold, tap } from '../../engine';

export default {
  solve: [hold('man', 1.2), tap('delete')],
  tempting: [tap('police'), tap('dog'), tap('broom'), tap('man', 3)],
};
