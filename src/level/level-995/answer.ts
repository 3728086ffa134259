import { drag, wait } from '../../engine';

export default {
  afresh: 'two balls become one, whichever meet first',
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
