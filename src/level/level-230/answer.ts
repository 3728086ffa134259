import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('key0', 'keyhole0'), drag('key1', 'keyhole1'), wait(0.8), drag('key0', 'keyhole2')],
  tempting: [tap('chest0'), drag('hammer', 'chest2'), drag('key0', 'keyhole0'), drag('key1', 'keyhole1')],
};
