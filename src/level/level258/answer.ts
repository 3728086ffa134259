import { drag, tap } from '../../engine';

export default {
  solve: [drag('case3', { x: -250, y: -120 }), tap('case4')],
  tempting: [tap('case3'), tap('case1')],
};
