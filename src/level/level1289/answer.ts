import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('pointer', 'bubble')],
  /** Not even the smell of it. */
  tempting: [drag('burger', 'sleeper'), wait(0.5), drag('milk', 'sleeper')],
  idleOnTheDream: [tap({ on: 'bubble' })],
};
