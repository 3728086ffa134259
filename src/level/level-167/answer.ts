import { drag, tap } from '../../engine';

export default {
  solve: [drag('dream', 'mouth')],
  also: [drag('dream', { on: 'man', y: -120 })],
  tempting: [drag('dream', 'bowl'), tap('coconut', 2), tap('crab')],
};
