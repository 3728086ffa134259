import { drag } from '../../engine';

export default {
  solve: [drag('toilet0', 'alone'), drag('phone', 'first'), drag('toilet1', 'second')],
  tempting: [drag('toilet0', 'alone'), drag('toilet1', 'first')],
  /** As if the phone were what takes five minutes. */
  idleWithoutTime: [drag('phone', 'alone'), drag('toilet0', 'first'), drag('toilet1', 'second')],
};
