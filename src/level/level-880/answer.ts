/*
 * Going 160 left passes `FAR`; right or up doesn't move the board.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('board', { on: 'board', x: -160 })],
  tempting: [drag('board', { on: 'board', x: 90 }), drag('board', { on: 'board', y: 200 })],
};
