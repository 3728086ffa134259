import { rub, tap } from '../../engine';

export default {
  solve: [rub('dream-revealed')],
  /** Waking it tells nothing. */
  tempting: [tap({ x: 0, y: -330 }, 3)],
};
