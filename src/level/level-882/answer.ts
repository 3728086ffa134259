/*
 * Dropping him on the plain bed solves it; the others tempt.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('elephant', { x: 0, y: -190 })],
  tempting: [drag('elephant', { x: -185, y: 90 }), drag('elephant', { x: 185, y: 90 })],
};
