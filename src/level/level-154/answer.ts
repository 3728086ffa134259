import { drag, tap, wait } from '../../engine';

const give = (good: string, container: string) => [drag(good, container), wait(0.4)];

export default {
  solve: [...give('r', 'vr'), ...give('h', 'eh'), ...give('c', 'pc'), ...give('t', 'mt')],
  /** Tea in the vase, and the rose in the mug. */
  idle: [...give('t', 'vr'), ...give('r', 'mt')],
  tempting: [tap('mum')],
};
