import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  undecided: 'hearts fall one by one',
  // A wall on each side.
  solve: [
    ...drawLine([-350, 180], [-225, -60], [-225, -440]),
    ...drawLine([350, 180], [225, -60], [225, -440]),
    wait(25),
  ],
  /** An umbrella. */
  tempting: [...drawLine([-220, 60], [0, 140], [220, 60]), wait(4)],
};
