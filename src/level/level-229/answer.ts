import { drag, tap } from '../../engine';

export default {
  solve: [drag('hook', 'cuff')],
  also: [drag({ on: 'bubble', y: -50 }, 'cuff')],
  tempting: [drag('umbrella', 'cuff'), drag('cane', 'cuff'), drag('banana', 'cuff'), tap('pirate')],
};
