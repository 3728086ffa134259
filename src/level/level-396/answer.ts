import { drawLine } from '../../component/line-game';

export default {
  anyhow: 'a short bar holds up the chain, too',
  undecided: 'the ball still swings',
  // A bar that holds up the chain.
  solve: drawLine([-70, 190], [10, 120]),
  // The ball, tied to the crane.
  also: drawLine([-305, 20], [-250, 250]),
  // A pole from the bricks to the broken strut.
  alsoAPole: drawLine([-135, -393], [-75, -113], [-29, 195]),
  // A wall in front of him.
  tempting: drawLine([-90, -360], [-90, -60]),
};
