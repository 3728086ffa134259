/*
 * Scripted drags: both tools dropped on her win; the ice or one tool doesn't.
 */
import { drag } from '../../engine';

const HER = { x: 0, y: 50 };
export default {
  solve: [drag('saw', HER), drag('rod', HER)],
  wrongOnTheIce: [drag('saw', { x: 60, y: -300 }), drag('rod', { x: 60, y: -300 })],
  tempting: [drag('rod', HER), drag('net', HER), drag('goggles', HER)],
};
