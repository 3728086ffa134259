import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the ghost still floats at the house',
  // A house round him.
  solve: drawLine([70, -410], [70, -160], [280, -160], [280, -410]),
  // A fence.
  tempting: drawLine([0, -300], [0, -410]),
};
