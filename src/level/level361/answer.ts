/*
 * Lists the moves that solve the level, those that tempt in vain, and idle touches on the scenery.
 */
import { drag, tap, wait } from '../../engine';

/**
 * The solution ends about 27 from the hook at (133, -216.5), well within the 100 that Level361
 * allows.
 */
export default {
  solve: [drag('question-mark', { x: 135, y: -190 }, 0.8)],
  tempting: [
    tap('question-mark'),
    drag('question-mark', { on: 'pirate', y: -110 }),
    wait(0.7),
    drag('question-mark', { x: -100, y: 100 }),
  ],
  idleOnBoard: [tap({ on: 'umbrella' }), tap({ on: 'anchor' }), drag({ on: 'mast' }, 'pirate')],
};
