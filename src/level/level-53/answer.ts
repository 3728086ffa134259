import { drawLine, drawRing } from '../../component/line-game';

export default {
  undecided: 'rocks drift at him for some seconds',
  // A ring round him.
  solve: drawRing(0, -150, 165),
  // A shield on one side.
  tempting: drawLine([-130, 40], [-150, -150], [-120, -320]),
};
