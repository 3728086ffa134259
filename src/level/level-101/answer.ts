import { drag, rub } from '../../engine';

export default {
  solve: [rub('leaves-layer', undefined, 24)],
  /** In fewer strokes, which leave scraps of some leaves. */
  also: [rub('leaves-layer', undefined, 44)],
  /** It won't be pushed. */
  tempting: [drag({ x: -180, y: -330 }, { x: 150, y: -330 })],
};
