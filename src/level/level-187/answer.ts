/*
 * Gives moves for playing the level: three upright spreads, one per doll. The waits of 0.9 seconds
 * outlast the 0.7 that the halves take to fly off.
 */
import { drag, spread, wait } from '../../engine';

const apart = spread('doll0', { x: 0, y: 300 });

export default {
  solve: [apart, wait(0.9), spread('doll1', { x: 0, y: 300 }), wait(0.9), spread('doll2', { x: 0, y: 300 })],
  /** The first one by its head and its foot. */
  also: [
    spread('doll0', { x: 0, y: 1400 }),
    wait(0.9),
    spread('doll1', { x: 0, y: 300 }),
    wait(0.9),
    spread('doll2', { x: 0, y: 300 }),
  ],
  tempting: [drag('doll0', { x: 0, y: 250 }), wait(0.5), spread('doll0', { x: 300, y: 0 })],
};
