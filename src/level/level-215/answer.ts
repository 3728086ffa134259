/*
 * Solves by rubbing the wool away; the tempting move drags the razor to the fleece instead.
 */
import { drag, rub } from '../../engine';

export default {
  solve: [rub('wool-revealed', 'razor')],
  tempting: [drag('razor', 'fleece')],
};
