/*
 * Only the solution brings the wig within 200 of his head.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('wig', { x: -10, y: 80 })],
  tempting: [drag('wig', { x: 270, y: 0 }), tap({ x: -20, y: -40 }), tap({ x: 0, y: -400 })],
  wrongAtHisFeet: [drag('wig', { on: 'salesman', y: -130 })],
};
