import { drawLine } from '../../component/line-game';

export default {
  // An upright line falls between the sleepers.
  solve: drawLine([-103, 270], [-103, 170]),
  // A level one doesn't.
  tempting: drawLine([-140, 220], [140, 220]),
};
