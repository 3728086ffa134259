import { drag, swipe, wait } from '../../engine';

const table = [drag('0', 'bin'), drag('1', 'bin')];

export default {
  solve: [...table, swipe('face', { x: 0, y: -110 }), drag('2', 'bin')],
  /** The lollipop itself, towards the bin: first it comes out of his mouth. Then the end of its stick has to do. */
  also: [drag('face', 'bin'), wait(0.2), drag({ x: 9, y: -43 }, 'bin'), ...table],
  tempting: [...table, drag({ on: 'bin' }, 'face')],
  idle: [swipe('face', { x: 90, y: 0 }), swipe('face', { x: 0, y: 90 })],
};
