import { drag, tap } from '../../engine';

export default {
  solve: [drag('she', { on: 'she', x: 260 }, 1)],
  tempting: [drag('she', { on: 'she', x: -200 }, 1), tap('he')],
  idleHalfWay: [drag('she', { on: 'she', x: 150 })],
  idleByThePizza: [drag({ on: 'pizza' }, 'she')],
};
