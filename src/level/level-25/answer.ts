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
  /** The last one hangs on the finger by its cistern. */
  alsoByTheCistern: [
    drag('phone', 'second'),
    drag('toilet0', 'first'),
    drag({ on: 'toilet1', y: 60 }, { on: 'alone', y: -30 }),
  ],
  /** As if the phone were what takes five minutes. */
  tempting: [drag('phone', 'alone'), drag('toilet0', 'first'), drag('toilet1', 'second')],
};
