import { drawLine } from '../../component/line-game';
import { wait } from '../../engine';

export default {
  undecided: 'the balloon slides along the slope',
  // A slope from the tree to the roof.
  solve: [...drawLine([-300, 35], [290, 215]), wait(3)],
  // A level lid, which holds it where it is.
  tempting: drawLine([-300, 40], [40, 40]),
};
