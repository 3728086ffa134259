/*
 * The solving line slopes from below the balcony down to the cap; the tempting one lies flat.
 */
import { drawLine, onEmptyPaper } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  undecided: 'hearts fall one by one',
  solve: [onEmptyPaper, ...drawLine([350, 60], [-60, -250]), wait(14)],
  /** A roof over his head. */
  tempting: [...drawLine([-330, 60], [-60, 60]), wait(4)],
};
