/*
 * Lists moves for playing the level: two ways to win, one that leaves the bomb within bounds, and
 * tempting mistakes.
 */
import { drag, swipe, tap, wait } from '../../engine';

/**
 * The wait of 1.5 outlasts the second before a reset; during it the spade would not react.
 */
export default {
  solve: [drag('crab', 'rope'), wait(0.8), drag('bomb', { on: 'bomb', x: 260, y: 60 }, 0.3)],
  alsoIntoTheSand: [drag('crab', 'rope'), wait(0.8), drag('bomb', { on: 'bomb', y: -340 })],
  idleBesideTheTower: [drag('crab', 'rope'), wait(0.8), drag('bomb', { on: 'bomb', x: 90, y: -60 })],
  tempting: [
    tap('rope'),
    swipe('bomb', { x: 260, y: 0 }, 0.3),
    drag('candle', 'rope'),
    wait(1.5),
    drag('spade', 'rope'),
  ],
};
