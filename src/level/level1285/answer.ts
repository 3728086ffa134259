import { drag, tap } from '../../engine';

export default {
  solve: [drag('insoles', { x: -110, y: -520 })],
  also: [drag('ming', { x: -240, y: -200 })],
  tempting: [tap('ming')],
};
