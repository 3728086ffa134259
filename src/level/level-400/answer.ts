import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  undecided: 'they still have to pass the lion',
  // A bridge.
  solve: [...drawLine([-60, -205], [150, -205]), wait(5)],
  // A muzzle: they fall past it.
  tempting: [...drawLine([-330, 60], [-200, 120]), wait(5)],
};
