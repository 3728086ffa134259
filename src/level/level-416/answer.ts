import { drag, rub, tap, wait } from '../../engine';

export default {
  solve: [drag('glasses', 'eyes'), wait(0.3), rub('fog-layer', 'lens')],
  /** One look at the dog is enough; the lens by itself shows nothing. */
  alsoHeldOverTheDog: [drag('glasses', 'eyes'), wait(0.3), drag('lens', { x: 155, y: -103 })],
  temptingLens: [drag('glasses', 'eyes'), wait(0.3), tap('lens')],
  /** It won't be unwrapped. */
  idleOnTheParcel: [drag('glasses', { x: 150, y: -100 })],
};
