/*
 * Scripts the four tools in turn as the winning run, and one drag of the puff as a run that falls
 * short. The blush gets an extra argument, and its threshold is the only one at 1.
 */
import { apply } from '../../component/beauty-parlour/answer';
import { drag } from '../../engine';

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [
    apply('puff', 'powder-revealed'),
    apply('shadow-brush', 'eye-shadow-revealed'),
    apply('blush-brush', 'blush-revealed', 24),
    apply('lipstick', 'lips-revealed'),
  ],
  // One dab on the nose is not enough.
  tempting: [drag('puff', 'features')],
};
