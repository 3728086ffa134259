/*
 * Drags the insoles clear of him; a shift of 40 fails.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('insoles', { x: -110, y: -520 })],
  tempting: [tap('ming'), drag('ming', { x: -240, y: -200 })],
  wrongUnderHim: [drag('insoles', { on: 'insoles', x: 40 })],
};
