import { drag, wait } from '../../engine';

export default {
  solve: [
    drag('ball1', 'ball0'),
    wait(1),
    drag({ on: 'ball2' }, { on: 'ball3' }),
    wait(1),
    drag({ on: 'ball0' }, { on: 'ball3' }),
    wait(1),
  ],
  tempting: [drag('ball3', { x: 0, y: 0 })],
};
