/*
 * Waiting after the start solves it; the tempting try touches again after five seconds.
 */
import { tap, wait } from '../../engine';

export const handsOffAnswer = {
  undecided: 'the climb takes its time, and any touch ends it',
  solve: [tap('start'), wait(15)],
  tempting: [tap('start'), wait(5), tap({ x: 0, y: 0 })],
};
