/*
 * Lists the drags that win, and the drags and the tap that don't.
 */
import { drag, tap } from '../../engine';

/**
 * In "also" the hook is taken by its dot, which hangs 50 below the bubble's middle.
 */
export default {
  solve: [drag('hook', 'cuff')],
  also: [drag({ on: 'bubble', y: -50 }, { on: 'cuff', y: -50 })],
  tempting: [drag('umbrella', 'cuff'), drag('cane', 'cuff'), drag('banana', 'cuff'), tap('pirate')],
  wrongOnHisBoots: [drag('hook', { on: 'pirate', y: -100 })],
};
