import { drag, tap } from '../../engine';

export default {
  solve: [drag('dream', 'mouth')],
  tempting: [drag('dream', 'bowl'), tap('coconut', 2), tap('crab')],
};
