import { drag, rub, wait } from '../../engine';

export default {
  solve: [drag('glasses', 'eyes'), wait(0.3), rub('fog-layer', 'lens')],
  also: [drag('glasses', { on: 'him', y: -60 }), wait(0.3), rub('fog-layer', 'lens')],
  /** It won't be unwrapped. */
  tempting: [drag('glasses', { x: 150, y: -100 })],
};
