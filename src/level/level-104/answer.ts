import { drag, rub } from '../../engine';

export default {
  solve: [rub('gum-layer', undefined, 30)],
  /** Pulling only makes it longer. */
  tempting: [
    drag({ on: 'stuck', y: 90 }, { x: -200, y: 60 }),
    drag({ on: 'rival', y: 90 }, { x: 360, y: 60 }),
  ],
};
