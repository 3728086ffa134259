/*
 * Takes three cells, leaving 0.7 after a move for the game's reply at 0.5 s; the tempting second
 * tap meets a cell already held.
 */
import { tap, wait } from '../../engine';

export default {
  isEndless: true,
  solve: [tap('cell4'), wait(0.7), tap('cell0'), wait(0.7), tap('cell6')],
  tempting: [tap('cell4'), tap('cell4')],
};
