import { drag, tap } from '../../engine';

export default {
  solve: [drag('sun', { x: 60, y: 210 }), tap('answer')],
  tempting: [tap('decoy'), tap('answer')],
};
