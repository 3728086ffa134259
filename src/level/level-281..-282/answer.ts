/*
 * Scripts a winning run and one that falls short, sharing the steps up to the painted nails; only
 * the wait and the tap on an ornament tell them apart.
 */
import { apply } from '../../component/beauty-parlour/answer';
import { hold, tap, wait } from '../../engine';

const painted = [
  apply('cotton', 'old-polish-layer'),
  wait(1.2),
  hold('press', 4),
  wait(1),
  tap('colour0'),
  apply('polish-brush', 'bare-nails-layer'),
];

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [...painted, wait(1.2), tap('ornament1')],
  // Painted, but still plain.
  tempting: painted,
};
