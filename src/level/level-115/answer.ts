import { drag } from '../../engine';

/** The places in a basket, from the lowest, seen from the basket's middle. */
const [LOW, MIDDLE, TOP] = [-25, 25, 75];

export default {
  solve: [
    drag('fen1', { on: 'box3', y: LOW }),
    drag('fen3', { on: 'box3', y: MIDDLE }),
    drag('fen2', { on: 'box3', y: TOP }),
    drag('lan3', { on: 'box1', y: TOP }),
  ],
  // Whoever fills the empty basket with both colours gets stuck.
  tempting: [drag('fen3', 'box3'), drag('fen2', 'box3'), drag('lan3', 'box3')],
};
