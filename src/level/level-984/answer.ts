/*
 * Waits out the second in which the flower can't be plucked, then pulls three petals.
 */
import { drag, wait } from '../../engine';

export default {
  isEndless: true,
  solve: [
    wait(1),
    drag('petal1', { on: 'petal1', x: 130, y: 30 }),
    drag('petal4', { on: 'petal4', x: 60, y: -60 }),
    drag('petal7', { on: 'petal7', x: -120, y: 40 }),
  ],
  tempting: [wait(1), drag('petal0', { on: 'petal0', y: 60 })],
};
