import { drag, wait } from '../../engine';

export default {
  solve: [
    drag('glass', { x: 255, y: -400 }),
    wait(1.1),
    drag('0', 'check0'),
    drag('glass', { x: -30, y: 240 }),
    wait(1.1),
    drag('1', 'check1'),
  ],
  tempting: [drag('glass', { x: 255, y: -400 }), wait(1.1), drag('0', 'check1')],
};
