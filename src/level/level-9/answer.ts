import { drag } from '../../engine';

export default {
  solve: [drag('window0', 'kite'), drag('window1', 'dog'), drag('window2', 'wind')],
  /** Into the free middle of the board. */
  tempting: [drag('window0', { x: 0, y: 60 })],
};
