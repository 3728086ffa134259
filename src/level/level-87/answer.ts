import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the snow still comes down',
  // A shelter round her alone.
  solve: drawLine([-88, -410], [-88, -130], [88, -130], [88, -410]),
  // A roof for all of them.
  tempting: drawLine([-320, -60], [320, -60]),
};
