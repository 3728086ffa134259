import { catchAll } from '../../component/frog';
import { tap } from '../../engine';

export default {
  unshown: 'the tongue swings',
  solve: [catchAll],
  // Taps the flies themselves, whatever the tongue does.
  tempting: [tap('fly0'), tap('fly2')],
};
