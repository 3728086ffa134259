import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the bomb still flies',
  // A wall between the two, nearer to the thrower.
  solve: drawLine([80, -160], [80, 240]),
  // A roof over her head.
  tempting: drawLine([-365, -120], [-230, -120]),
};
