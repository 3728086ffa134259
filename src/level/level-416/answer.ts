import { drag, rub, wait } from '../../engine';

export default {
  solve: [drag('glasses', 'eyes'), wait(0.3), rub('fog-layer', 'lens')],
  /** It won't be unwrapped. */
  idleOnTheParcel: [drag('glasses', { x: 150, y: -100 })],
};
