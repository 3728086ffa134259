/*
 * Plays level 706 through: battery into the torch first, then the torch to his hand.
 */
import { drag, wait } from '../../engine';

/**
 * The wait of 0.4 outlasts the 0.3 seconds in which the battery slides in. In the tempting order
 * the torch comes without its battery, and judge() refuses it.
 */
export default {
  solve: [drag('battery', 'torch'), wait(0.4), drag('torch', 'hands')],
  alsoBesideHisHand: [
    drag('battery', 'torch'),
    wait(0.4),
    drag({ on: 'torch', x: -85 }, { x: -45, y: -193 }),
  ],
  tempting: [drag('torch', 'hands'), wait(0.3), drag('battery', 'hands')],
  wrongIntoTheDark: [drag('battery', 'torch'), wait(0.4), drag('torch', { x: 160, y: -120 })],
};
