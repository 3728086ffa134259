import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the cherries still fall',
  // A roof from mushroom to mushroom.
  solve: drawLine([-230, -180], [230, -180]),
  // A hat for the snail alone.
  tempting: drawLine([-45, -250], [45, -250]),
};
