import { drag, wait } from '../../engine';

export default {
  solve: [drag('toilet0', 'alone'), drag('phone', 'first'), drag('toilet1', 'second')],
  /** The phone and a toilet change places. */
  also: [
    drag('phone', 'alone'),
    drag('toilet0', 'first'),
    drag('phone', 'first'),
    wait(0.3),
    drag('toilet1', 'second'),
  ],
  /** As if the phone were what takes five minutes. */
  tempting: [drag('phone', 'alone'), drag('toilet0', 'first'), drag('toilet1', 'second')],
};
