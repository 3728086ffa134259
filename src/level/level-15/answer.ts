import { swipe } from '../../engine';

export default {
  solve: [swipe({ x: 0, y: 90 }, { x: 0, y: -570 }, 0.3), swipe({ x: -290, y: -206 }, { x: 580, y: 0 }, 0.3)],
  /** Both the same way: three pieces, and a quarrel. */
  tempting: [
    swipe({ x: -80, y: 90 }, { x: 0, y: -570 }, 0.3),
    swipe({ x: 80, y: 90 }, { x: 0, y: -570 }, 0.3),
  ],
};
