/*
 * Two fingers spread sideways solve it; one dragging finger doesn't.
 */
import { drag, spread } from '../../engine';

export default {
  solve: [spread('cheque', { x: 340, y: 0 })],
  tempting: [drag({ x: -100, y: -60 }, { x: 200, y: -60 })],
};
