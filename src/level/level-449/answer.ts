import { drag, wait } from '../../engine';

export default {
  solve: [drag('line', 'bucket')],
  also: [drag({ on: 'fish0', y: 30 }, 'girl')],
  tempting: [drag('line', { x: 250, y: -420 }), wait(1), drag('line', { x: -280, y: -480 }), wait(1)],
};
