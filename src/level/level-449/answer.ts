import { drag, wait } from '../../engine';

export default {
  solve: [drag('line', 'bucket')],
  tempting: [drag('line', { x: 250, y: -420 }), wait(1), drag('line', { x: -280, y: -480 }), wait(1)],
};
