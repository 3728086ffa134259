/*
 * Lets go of the egg over the real rain, where judge returns false because the storm is on the
 * map.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the egg is let go on the window': [drag('egg', 'rain'), 'not won, crossed, home'],
} satisfies Deeds;
