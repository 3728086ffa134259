import { drag, swipe, wait } from '../../engine';

export default {
  solve: [drag('0', 'bin'), drag('1', 'bin'), swipe('face', { x: 0, y: -110 }), drag('2', 'bin')],
  also: [drag('face', 'bin'), drag('0', 'bin'), drag('1', 'bin')],
  alsoByTheStick: [
    drag('0', 'bin'),
    drag('1', 'bin'),
    swipe({ on: 'face', x: 26, y: -40 }, { x: 90, y: -40 }),
    drag('2', 'bin'),
  ],
  alsoByTheBin: [drag('bin', '0'), wait(0.4), drag('bin', '1'), wait(0.4), drag('bin', 'face')],
  tempting: [drag('0', 'bin'), drag('1', 'bin'), swipe('face', { x: -120, y: 0 })],
};
