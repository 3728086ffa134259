import { swipe, tap, wait } from '../../engine';

export default {
  solve: [
    tap({ on: 'head', x: 250 }),
    wait(0.5),
    tap({ on: 'head', x: 250 }),
    wait(0.5),
    tap({ on: 'foot', x: -250 }),
    wait(0.5),
    swipe({ on: 'foot', x: -100 }, { x: 250, y: 0 }),
    wait(0.6),
  ],
  /** A cowboy in a clown's suit. */
  tempting: [tap({ on: 'head', x: 250 }), wait(0.5), tap('body')],
};
