import { swipe, tap, wait } from '../../engine';

const PULL = { x: 0, y: 90 };

export default {
  exact: { take: 'what hangs at a pig is no pig' },
  solve: [tap('sow'), wait(0.4), tap('sow'), wait(0.4), tap('sow')],
  /** Out with them, by whatever one sees of them. */
  also: [
    swipe({ x: -72, y: 30 }, PULL),
    wait(0.4),
    swipe({ x: -152, y: 0 }, PULL),
    wait(0.4),
    swipe('sow', PULL),
  ],
  tempting: [tap('light'), wait(0.4), tap('heavy'), tap('sow')],
};
