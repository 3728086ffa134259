/*
 * Pulling the blind up wins; shooing cats or swiping it sideways doesn't.
 */
import { swipe, tap } from '../../engine';

export default {
  solve: [swipe('blind', { x: 6, y: 200 })],
  tempting: [tap('cat1'), tap('cat2'), swipe('blind', { x: 160, y: 20 })],
};
