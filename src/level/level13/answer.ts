import { drag } from '../../engine';

export default {
  solve: [drag('words', 'ring', 0.8)],
  tempting: [drag('brush', 'ring'), drag('words', { x: 200, y: -60 })],
};
