/*
 * Wiping the dragon with the sponge solves it; the drags are tempting.
 */
import { drag, rub, wait } from '../../engine';

export default {
  solve: [rub('dragon-layer', 'sponge')],
  tempting: [drag('1', 'mouth'), wait(1.5), drag('0', 'hero')],
};
