import { drag, wait } from '../../engine';

const tick = (index: number) => ({ x: -285 + index * 114, y: -350 });
const cross = (index: number) => ({ x: -285 + index * 114, y: -470 });

export default {
  afresh: 'any mark fits in any cell of its kind, and the moves name one for each',
  solve: [
    ...['1', '5', '9'].map((cell, index) => drag(cross(index), cell, 0.3)),
    ...['2', '3', '4', '6', '7', '8'].map((cell, index) => drag(tick(index), cell, 0.3)),
    wait(0.3),
  ],
  idleInAFullCell: [drag(tick(0), '2'), wait(0.3), drag(tick(1), { on: '2', x: 20, y: 0 })],
  /** Grown-ups have everything. */
  tempting: ['2', '5', '8'].map((cell, index) => drag(tick(index), cell, 0.3)),
};
