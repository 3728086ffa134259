import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the ball still swings',
  // A bar that holds up the chain.
  solve: drawLine([-70, 190], [10, 120]),
  // The ball, tied to the crane.
  also: drawLine([-305, 20], [-250, 250]),
  // A wall in front of him.
  tempting: drawLine([-90, -360], [-90, -60]),
};
