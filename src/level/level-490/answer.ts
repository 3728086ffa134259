/*
 * Three knocks on the head win, even after moving a thing; moving things alone never does.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [tap('head', 3)],
  also: [drag('3', 'head'), tap('head', 3)],
  tempting: [
    drag('0', { x: -60, y: 60 }),
    drag('1', { x: 200, y: 60 }),
    drag('2', { x: 60, y: 80 }),
    tap('3'),
  ],
};
