import { drawLine } from '../../component/line-game';

export default {
  // A roof from pillar to pillar.
  solve: drawLine([-260, -70], [260, -70]),
  // A small hat.
  tempting: drawLine([-50, -130], [40, -130]),
};
