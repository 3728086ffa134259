/*
 * Solves the level with the fridge; three other outfits tempt.
 */
import { drag } from '../../engine';

/**
 * His chest is at -480 + 317 = -163, so this is 103 off, within 150.
 */
const ON_HIM = { x: 0, y: -60 };
export default {
  solve: [drag('outfit4', ON_HIM)],
  tempting: [drag('outfit0', ON_HIM), drag('outfit2', ON_HIM), drag('outfit3', { x: 0, y: -300 })],
};
