import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the lamp still falls',
  // A booth round him.
  solve: drawLine([-95, -415], [-95, -140], [115, -140], [115, -415]),
  // A roof alone.
  tempting: drawLine([-60, -130], [90, -130]),
};
