import { drag, tap } from '../../engine';

export default {
  solve: [drag('portrait', { x: 40, y: 40 })],
  tempting: [tap('portrait', 3)],
};
