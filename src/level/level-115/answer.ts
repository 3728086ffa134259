import { sort } from '../../component/folding';
import { drag } from '../../engine';

export default {
  solve: [sort],
  // Whoever fills the empty basket with both colours gets stuck.
  tempting: [drag('fen3', 'box3'), drag('fen2', 'box3'), drag('lan3', 'box3')],
};
