import { both, drag, swipe } from '../../engine';

export default {
  solve: [drag('he', 'she')],
  also: [drag('she', 'he')],
  alsoBesideHer: [drag('he', { x: -85, y: -180 })],
  alsoMidway: [
    both([
      ['he', { x: -100, y: -180 }],
      ['she', { x: 60, y: -180 }],
    ]),
  ],
  alsoBitByBit: [swipe('he', { x: 90, y: 0 }), swipe('she', { x: -90, y: 0 })],
  tempting: [drag('0', 'he'), drag('1', 'she')],
};
