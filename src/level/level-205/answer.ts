import { drawLine } from '../../component/line-game';

export default {
  undecided: 'he runs his round, up to the wall',
  // A wall that he can't jump.
  solve: drawLine([110, -80], [110, -425]),
  // A hurdle.
  tempting: drawLine([110, -350], [110, -425]),
};
