import { drag } from '../../engine';

/** The places in a basket, from the lowest, seen from the basket's middle. */
const [LOW, MIDDLE, TOP] = [-30, 10, 50];

export default {
  solve: [
    drag('lan1', { on: 'box4', y: LOW }),
    drag('lan3', { on: 'box4', y: MIDDLE }),
    drag('fen3', { on: 'box1', y: TOP }),
    drag('lv1', { on: 'box3', y: TOP }),
    drag('lan2', { on: 'box4', y: TOP }),
  ],
  // Everything into the empty basket, and then there is none.
  tempting: [drag('lan1', 'box4'), drag('lan3', 'box4'), drag('fen3', 'box4'), drag('lv3', 'box1')],
};
