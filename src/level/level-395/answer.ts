import { drawLine } from '../../component/line-game';

export default {
  // A wall in front of him.
  solve: drawLine([-70, -130], [-70, -270]),
  // A roof under the hammer.
  tempting: drawLine([90, -110], [290, -110]),
};
