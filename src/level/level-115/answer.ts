import { drag } from '../../engine';

export default {
  solve: [drag('fen1', 'box3'), drag('fen3', 'box3'), drag('fen2', 'box3'), drag('lan3', 'box1')],
  // Sorted by kind: trousers to trousers.
  tempting: [drag('fen3', 'box3'), drag('fen2', 'box3'), drag('lan3', 'box3')],
};
