import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the belt still runs',
  // A wall in front of him.
  solve: drawLine([-70, -130], [-70, -270]),
  // A strap over his belly.
  also: drawLine([-330, -235], [-170, -235]),
  // A roof under the hammer.
  tempting: drawLine([90, -110], [290, -110]),
};
