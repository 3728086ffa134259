import { drag, swipe, wait } from '../../engine';

export default {
  solve: [
    drag('children/0', { x: -120, y: -240 }),
    drag('children/1', { x: 130, y: -240 }),
    wait(0.4),
    swipe('leftHand', { x: -160, y: 280 }, 0.6),
    swipe('rightHand', { x: 160, y: 280 }, 0.6),
  ],
  // A hand laid on one grandchild, and the other pressed to him.
  also: [
    drag('children/0', { x: -120, y: -240 }),
    drag('children/1', { x: 130, y: -240 }),
    wait(0.4),
    swipe('leftHand', { x: -90, y: 20 }, 0.4),
    drag('children/1', { on: 'children/1', x: -90 }),
  ],
  tempting: [drag('children/0', { x: -120, y: -240 }), swipe({ x: -60, y: -250 }, { x: 0, y: 160 })],
};
