import { drag, tap } from '../../engine';

export default {
  solve: [drag('cloth', { on: 'cloth', x: -80, y: -180 })],
  tempting: [tap({ x: 60, y: -290 }), tap({ x: -110, y: -290 }), drag('cloth', { on: 'cloth', x: 100 })],
};
