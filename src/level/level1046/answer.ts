import { drag } from '../../engine';

export default {
  afresh: 'each drop exchanges two things',
  solve: [drag('cat', 'camera'), drag('cat', 'bulb')],
  tempting: [drag('bulb', 'camera'), drag('cat', { x: 0, y: -480 })],
  /** Light that nothing holds. */
  wrongInTheAir: [drag('cat', 'bulb'), drag('bulb', { x: 120, y: 130 })],
};
