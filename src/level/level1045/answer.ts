import { drag } from '../../engine';

export default {
  solve: [drag('single', 'tent1'), drag('newlyweds', 'tent2'), drag('family', 'tent0'), drag('old', 'tent3')],
  tempting: [
    drag('single', 'tent3'),
    drag('newlyweds', 'tent2'),
    drag('family', 'tent0'),
    drag('old', 'tent1'),
  ],
};
