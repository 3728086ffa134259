import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  anyhow: 'a short line falls between the sleepers, too',
  undecided: 'the line still falls',
  // An upright line falls between the sleepers.
  solve: [...drawLine([-103, 270], [-103, 170]), wait(3)],
  // A level one doesn't.
  tempting: drawLine([-140, 220], [140, 220]),
};
