/*
 * Opens the lid, waits out its 0.3-second slide, then pulls the battery.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('button'), wait(0.4), drag('battery', { on: 'battery', x: -60, y: 150 })],
  tempting: [drag({ on: 'fists' }, { on: 'fists', x: 160 }), tap({ on: 'lid' })],
};
