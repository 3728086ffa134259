/*
 * Scripts a winning run, spots first and then the four tools, and one that stops with `spot2`
 * still there. That spot comes last in the winning run.
 */
import { apply, dab } from '../../component/beauty-parlour/answer';

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [
    dab('cotton-bud', ['spot0', 'spot1', 'spot3', 'spot4', 'spot2']),
    apply('puff', 'powder-revealed'),
    apply('shadow-brush', 'eye-shadow-revealed'),
    apply('blush-brush', 'blush-revealed', 24),
    apply('lipstick', 'lips-revealed'),
  ],
  // One is left.
  tempting: [dab('cotton-bud', ['spot0', 'spot1', 'spot3', 'spot4'])],
};
