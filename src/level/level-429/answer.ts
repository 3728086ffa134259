/*
 * The third tickle on the chest wins; two are too few.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('chest', 3)],
  tempting: [tap('stoneQueen'), tap('stoneWizard', 3), tap('chest', 2)],
};
