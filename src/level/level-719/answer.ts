/*
 * Item 2 solves it, even when dropped on his chest.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('2', 'viewer')],
  also: [drag('2', { on: 'him', y: -50 })],
  tempting: [drag('1', 'viewer'), wait(0.4), drag('0', 'viewer')],
};
