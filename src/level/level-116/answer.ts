import { drag } from '../../engine';

export default {
  solve: [
    drag('lan1', 'box4'),
    drag('lan3', 'box4'),
    drag('fen3', 'box1'),
    drag('lv1', 'box3'),
    drag('lan2', 'box4'),
  ],
  // Everything into the empty basket, and then there is none.
  tempting: [drag('lan1', 'box4'), drag('lan3', 'box4'), drag('fen3', 'box4'), drag('lv3', 'box1')],
};
