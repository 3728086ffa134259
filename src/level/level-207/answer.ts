/*
 * Winning needs both soles shown before B is named; the tempting way accuses B too soon.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('footA'), wait(0.5), tap('footB'), wait(1.5), tap('B')],
  tempting: [
    tap('B'),
    wait(1.2),
    tap('footA'),
    wait(0.7),
    tap('A'),
    wait(1.2),
    tap('footB'),
    wait(1),
    tap('A'),
  ],
};
