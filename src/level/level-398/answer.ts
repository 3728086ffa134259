import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  undecided: 'the line still falls',
  // An upright line falls between the sleepers.
  solve: [...drawLine([-103, 270], [-103, 170]), wait(3)],
  // A level one doesn't.
  tempting: drawLine([-140, 220], [140, 220]),
};
