import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the mouse still runs at the fence',
  // A fence that doesn't fall over.
  solve: drawLine([-110, -300], [-60, -415], [60, -415]),
  // A doorstep: it jumps over.
  tempting: drawLine([-110, -405], [0, -405]),
};
