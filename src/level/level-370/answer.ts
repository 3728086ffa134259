import { swipe, tap, wait } from '../../engine';

/** A row goes back after a short swipe. */
const turn = (row: string, way: 1 | -1) => [
  swipe({ on: row, x: -60 * way }, { x: 80 * way, y: 0 }, 0.2),
  wait(0.8),
];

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
  idleShortSwipes: [...turn('head', -1), ...turn('head', -1), ...turn('foot', 1), ...turn('foot', 1)],
  /** A cowboy in a clown's suit. */
  tempting: [tap({ on: 'head', x: 250 }), wait(0.5), tap('body')],
};
