/*
 * Pushes the boxes 160 to the left, past the 100 at which the level is won; smaller, rightward or
 * vertical pushes and taps change nothing.
 */
import { drag, tap } from '../../engine';

const push = (x: number, y = 0) => drag('boxes', { on: 'boxes', x, y });

export default {
  solve: [push(-160)],
  tempting: [tap('boxes')],
  idle: [push(-50), push(130), push(0, 130), tap({ on: 'carrier' }), tap({ on: 'other' })],
};
