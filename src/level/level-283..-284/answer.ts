/*
 * Scripts a winning run and one that ends before the ornament. Colour goes on before filing here,
 * so the hold on `press` follows the brush.
 */
import { apply } from '../../component/beauty-parlour/answer';
import { hold, tap, wait } from '../../engine';

const filed = [
  apply('polisher', 'old-polish-layer'),
  wait(3.8),
  tap('colour2'),
  apply('polish-brush', 'bare-nails-layer'),
  wait(2),
  hold('press', 4),
];

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [...filed, wait(1.8), tap('ornament0')],
  // Filed, but still plain.
  tempting: filed,
};
