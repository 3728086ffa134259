/*
 * Scripts a run that wins and one that stops after choosing a colour. Both start with the same
 * steps, whose waits let the next tool arrive.
 */
import { apply } from '../../component/beauty-parlour/answer';
import { hold, tap, wait } from '../../engine';

const first = [apply('cotton', 'old-polish-layer'), wait(1.2), hold('press', 4), wait(1)];

export default {
  unshown: 'each tool comes when the one before has done its work',
  solve: [...first, tap('colour0'), apply('polish-brush', 'bare-nails-layer')],
  // A colour is chosen, but not yet on.
  tempting: [...first, tap('colour2')],
};
