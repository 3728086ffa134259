import { drag, tap } from '../../engine';

export default {
  tapTells: 'a tap says that this fish is the biggest',
  afresh: 'fish that meet eat each other, whichever meet first',
  solve: [drag('fish1', 'fish0'), drag('fish2', 'fish1'), drag('fish3', 'fish2')],
  /** Into the open mouth. */
  also: [drag('fish0', { x: 15, y: -305 }), drag('fish1', 'fish3'), drag('fish2', 'fish3')],
  tempting: [drag('fish0', { x: -60, y: -335 })],
  wrongNow: [tap('fish3')],
};
