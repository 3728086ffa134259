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
  /** The glass is let go where no key is, which gives nothing to unlock with; then a key goes to the wrong cage. */
  tempting: [
    drag('glass', { x: 0, y: -400 }),
    wait(1.1),
    drag('glass', { x: -100, y: -400 }),
    wait(1.1),
    drag({ x: 255, y: -400 }, 'check0'),
    drag({ x: -30, y: 240 }, 'check1'),
    drag('glass', { x: 255, y: -400 }),
    wait(1.1),
    drag('0', 'check1'),
  ],
};
