import { drag, rub } from '../../engine';

export default {
  solve: [rub('gum-layer', undefined, 30)],
  /** Pulling only makes it longer. */
  tempting: [drag({ x: 70, y: 60 }, { x: -120, y: 60 })],
};
