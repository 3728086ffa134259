/*
 * Two exchanges do it: the first leaves the bulb in her hands, the second brings the camera there.
 */
import { put } from '../../component/mark-slot';
import { drag } from '../../engine';

export default {
  solve: [put('cat', 'slot1'), put('bulb', 'slot2')],
  tempting: [drag('bulb', 'camera'), drag('cat', { x: 0, y: -480 })],
  /** Light that nothing holds. */
  wrongInTheAir: [drag('cat', 'bulb'), drag('bulb', { x: 120, y: 130 })],
};
