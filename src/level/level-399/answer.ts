import { drawLine, drawRing } from '../../component/line-game';

export default {
  undecided: 'the snowball still rolls',
  // A snowball at the top of the slope.
  solve: drawRing(-270, 150, 48),
  // A beam on its head, where somebody stands.
  tempting: drawLine([140, 190], [330, 190]),
};
