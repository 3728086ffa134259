import { drag, tap } from '../../engine';

export default {
  solve: [drag({ on: 'glass/lens' }, 'ring', 0.8)],
  tempting: [drag({ on: 'glass/lens' }, 'figure1', 0.8)],
  wrong: [tap('figure2')],
};
