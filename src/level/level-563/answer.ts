import { drag, tap } from '../../engine';

export default {
  solve: [drag('small', 'big')],
  // Away with him!
  tempting: [tap('big'), tap('small'), drag('big', { x: -330, y: -450 })],
};
