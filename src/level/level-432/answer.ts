import { drag, tap } from '../../engine';

export default {
  solve: [drag('boy', { x: 0, y: -60 })],
  tempting: [tap('phone'), drag('0', 'phone'), drag('2', { x: 215, y: 0 })],
};
