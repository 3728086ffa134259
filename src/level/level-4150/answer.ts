import { catchAll } from '../../component/frog';
import { drag, tap } from '../../engine';

export default {
  unshown: 'the tongue swings',
  solve: [catchAll],
  // Brings the two together by hand, whatever the flies say.
  tempting: [tap('bride'), drag('frog', 'bride')],
};
