/*
 * Lists gestures by outcome for the bathroom level. Dropping her at (-110, -160) still wins, being
 * 193 from the seat, under NEAR's 200.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('mummy', 'boy')],
  alsoBeforeHisDoor: [drag('mummy', { x: -110, y: -160 })],
  alsoByTheLooseEnd: [drag({ on: 'mummy', x: -82, y: -116 }, 'boy')],
  tempting: [drag('0', 'boy'), drag('1', 'boy')],
  idle: [drag('mummy', { on: 'boy', y: -300 }), drag({ on: 'mummy', x: -82, y: -116 }, { x: 300, y: -410 })],
};
