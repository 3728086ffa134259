import { drag, stroke, tap } from '../../engine';

export default {
  solve: [drag({ on: 'glass/lens' }, 'ring', 0.8)],
  /** Whoever has seen it may also point. */
  also: [stroke([{ on: 'glass/lens' }, 'ring', { x: -60, y: -420 }], 1), tap('figure2')],
  tempting: [tap('figure0'), drag({ on: 'glass/lens' }, 'figure1', 0.8)],
};
