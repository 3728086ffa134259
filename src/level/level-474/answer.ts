import { drag, rub } from '../../engine';

export default {
  solve: [rub('grime-layer', 'grime-layer', 70)],
  tempting: [drag({ on: 'bucket' }, 'grime-layer')],
};
