import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the apple still rolls',
  // A slide from the apple to him.
  solve: drawLine([-200, 10], [80, -130]),
  // A lid on the basket.
  tempting: drawLine([-200, -330], [-60, -330]),
};
