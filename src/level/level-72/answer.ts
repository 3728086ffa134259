/*
 * Pulling the sun down wins; sideways or upwards does nothing, nor do the goods.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('sun', { on: 'sun', y: -170 })],
  idleAside: [drag('sun', { on: 'sun', x: -160 })],
  tempting: [
    drag('0', 'manC'),
    wait(0.5),
    drag('1', 'manA'),
    wait(0.5),
    tap('2'),
    drag('sun', { on: 'sun', y: 60 }),
  ],
};
