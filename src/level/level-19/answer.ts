import { drawLine } from '../../component/line-game';

export default {
  undecided: 'meteorites fall for some seconds',
  // A roof from pillar to pillar.
  solve: drawLine([-260, -70], [260, -70]),
  // A small hat.
  tempting: drawLine([-50, -130], [40, -130]),
};
