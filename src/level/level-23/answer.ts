import { drag } from '../../engine';

export default {
  solve: [drag('window0', 'shape0'), drag('window1', 'shape1')],
  tempting: [drag('window0', 'shape1')],
};
