import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the balloon still rolls',
  // A bridge from shelf to shelf.
  solve: drawLine([-250, 186], [90, 78]),
  // A slide to the locked door.
  tempting: drawLine([-190, 20], [60, -250]),
};
