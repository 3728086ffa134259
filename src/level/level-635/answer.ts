import { drag, tap } from '../../engine';

export default {
  solve: [drag('sun/body', { x: 0, y: 190 })],
  tempting: [tap('sun/body'), tap({ on: 'ice2' }), drag('sun/body', { x: -290, y: 40 })],
};
