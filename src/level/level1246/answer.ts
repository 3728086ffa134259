/*
 * Wins by pulling the team past 70: from 10 to 230, or to 85. Pulling left ends at -140 and fails.
 */
import { drag, swipe, tap, wait } from '../../engine';

export default {
  solve: [drag({ on: 'team', y: -20 }, { on: 'team', x: 220, y: -20 }, 0.5)],
  /** At its end there is less room. */
  also: [swipe({ x: 290, y: -150 }, { x: 75, y: 0 }, 0.5)],
  tempting: [
    drag('banana', { on: 'team', x: -170, y: -100 }),
    wait(0.7),
    tap('theirs'),
    wait(0.7),
    swipe({ on: 'team', y: -20 }, { x: -150, y: 0 }, 0.4),
  ],
};
