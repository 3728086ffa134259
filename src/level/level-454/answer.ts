/*
 * Lists the drag that solves the level and some that don't.
 */
import { drag, tap } from '../../engine';

/**
 * (200, -20) is about 81 units from the place in the pen, within the 200 needed; (-60, -300) is
 * 150 from the sheep, which makes it beg.
 */
export default {
  solve: [drag('radish', { x: 200, y: -20 })],
  tempting: [drag('radish', { x: -60, y: -300 }), tap('sheep', 2), drag('0', 'sheep'), drag('1', 'sheep')],
};
