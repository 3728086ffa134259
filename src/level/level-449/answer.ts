import { drag, wait } from '../../engine';

export default {
  solve: [drag('line', 'bucket')],
  also: [drag({ on: 'fish0', y: 30 }, 'girl')],
  alsoAtTheirHeads: [drag({ on: 'line/hook', y: -10 }, { x: 65, y: 67 })],
  tempting: [drag('line', { x: 250, y: -420 }), wait(1), drag('line', { x: -280, y: -480 }), wait(1)],
};
