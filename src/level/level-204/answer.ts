import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the bed still rolls',
  // A slide that turns him round.
  solve: drawLine([110, 40], [100, -120], [20, -250], [-190, -370]),
  // A bridge to the office.
  tempting: drawLine([-60, 0], [130, -60]),
};
