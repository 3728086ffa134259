import { drag, tap } from '../../engine';

export default {
  solve: [drag('fish', 'hook', 0.6)],
  also: [drag('fish', 'bucket')],
  tempting: [tap({ x: 176, y: 60 }, 2), drag('fish', { x: 176, y: -190 })],
};
