import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the bomb still flies',
  // A wall right before the thrower.
  solve: drawLine([105, -160], [105, 240]),
  // A roof over her head.
  tempting: drawLine([-365, -120], [-230, -120]),
};
