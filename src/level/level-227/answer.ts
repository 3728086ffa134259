/*
 * Scripts the winning pull, 230 down where 150 is the limit, and useless drags.
 */
import { drag, swipe } from '../../engine';

export default {
  anyhow: 'a finger that comes down anywhere pulls the rope',
  solve: [swipe({ x: -130, y: 20 }, { x: 0, y: -230 }, 0.5)],
  tempting: [drag('balloons', 'hook'), drag('rocket', 'hook'), drag('ladder', 'strongman')],
};
