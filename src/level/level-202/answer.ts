import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the glasses slide on over the bridge',
  // A bridge between the tables.
  solve: drawLine([-165, -190], [165, -190]),
  // A floor much too low.
  tempting: drawLine([-60, -380], [60, -380]),
};
