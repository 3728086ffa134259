import { sort } from '../../component/folding';
import { drag } from '../../engine';

export default {
  solve: [sort],
  // Everything into the empty basket, and then there is none.
  tempting: [drag('lan1', 'box4'), drag('lan3', 'box4'), drag('fen3', 'box4'), drag('lv3', 'box1')],
};
