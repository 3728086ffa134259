import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the thief still rises',
  // A lid on the lane.
  solve: drawLine([-270, 90], [270, 90]),
  // A barrier in the lane.
  tempting: drawLine([100, -120], [100, -400]),
};
