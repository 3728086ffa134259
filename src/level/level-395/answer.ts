import { drawLine } from '../../component/line-game';

export default {
  undecided: 'the belt still runs',
  // A wall in front of him.
  solve: drawLine([-70, -130], [-70, -270]),
  // A roof under the hammer.
  tempting: drawLine([90, -110], [290, -110]),
  temptingBehindWhatIsBarred: drawLine([210, 100], [210, 130], [70, 130], [-70, -130], [-70, -270]),
};
