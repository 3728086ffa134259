import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the thief still rises',
  // A lid on the lane.
  solve: drawLine([-270, 90], [270, 90]),
  // A bar that rests on nothing: he takes it along.
  tempting: drawLine([-50, -10], [90, -10]),
  // A slope that leads him into the officer.
  wrongSlope: drawLine([-270, 60], [270, -60]),
};
