import { drag, wait } from '../../engine';

export default {
  solve: [drag('seeds', 'head'), wait(1.5), drag('can', 'head'), wait(1.7), drag('sun', 'head')],
  also: [
    drag('seeds', 'head'),
    wait(1.5),
    drag('can', { on: 'head', x: 60, y: 180 }),
    wait(1.7),
    drag('sun', { on: 'head', y: 190 }),
  ],
  /** What is let go on him is meant for his head. */
  alsoOnHim: [
    drag('seeds', 'man/body'),
    wait(1.5),
    drag('can', 'man/body'),
    wait(1.7),
    drag('sun', 'man/body'),
  ],
  tempting: [drag('0', 'head'), wait(1), drag('can', 'head'), wait(1), drag('sun', 'head')],
};
