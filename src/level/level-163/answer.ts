import { tap } from '../../engine';

/**
 * The third hit on the hot dog is the one that counts as wrong.
 */
export default {
  solve: [tap('mole')],
  tempting: [tap('hotDog', 3)],
};
