import { drag } from '../../engine';

export default {
  exact: { drop: 'through the pane one sees what is cut off, and pushes on' },
  solve: [drag('window0', 'shape0'), drag('window1', 'shape1')],
  tempting: [drag('window0', 'shape1')],
};
