/*
 * Solves with a line sloping down from the pouring food on the right to a point above the bowl.
 */
import { drawLine, onEmptyPaper } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  undecided: 'the bowl fills bit by bit',
  solve: [onEmptyPaper, ...drawLine([340, 60], [-110, -170]), wait(12)],
  /** Into the flowers. */
  tempting: [...drawLine([150, -100], [340, -180]), wait(3)],
};
