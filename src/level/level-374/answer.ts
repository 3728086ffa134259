/*
 * Lists the winning drag, hen to fire, and tempting moves that leave her uncooked.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('hen', 'fire')],
  tempting: [tap('hen'), wait(0.6), drag('hen', { x: 220, y: 60 }), wait(0.6), tap('fire')],
};
