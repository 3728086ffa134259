import { drawLine } from '../../component/line-game';

export default {
  undecided: 'coconuts fall for some seconds',
  // A roof from the rock to the box.
  solve: drawLine([-215, -250], [215, -250]),
  // A wall beside him.
  tempting: drawLine([150, -60], [150, -280]),
};
