/*
 * Brings him to her to win, by her name or by a place; the other drags must fail.
 */
import { drag, swipe } from '../../engine';

export default {
  solve: [drag('he', 'she')],
  also: [drag('he', { x: -85, y: -180 })],
  tempting: [drag('0', 'he'), drag('1', 'she')],
  wrongHalfWay: [swipe('he', { x: 90, y: 0 })],
  idleWithHer: [drag('she', 'he')],
};
