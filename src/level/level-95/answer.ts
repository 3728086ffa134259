import { rub, tap } from '../../engine';

export default {
  solve: [rub('mane-layer', 'scissors')],
  /** She is above that. */
  tempting: [tap({ x: 0, y: 20 }, 4)],
};
