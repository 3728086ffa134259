/*
 * Lists the drags that win, by plug or by cable, and those that don't.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('plug', 'socket')],
  /** By the cable. */
  also: [drag({ x: 155, y: -300 }, 'socket')],
  /** Too late. */
  wrongAtFirst: [drag('plug', { on: 'socket', y: -190 }), drag('plug', 'socket')],
  tempting: [drag('gun', 'goose'), tap('box')],
};
