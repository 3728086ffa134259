/*
 * Lists a winning swipe, 200 up against the level's limit of 140, and tempting moves that never
 * reach turn.
 */
import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe('chart', { x: 0, y: 200 }, 0.3)],
  tempting: [tap('chart'), wait(0.7), swipe('chart', { x: 200, y: 0 }, 0.3), wait(0.7), tap('man')],
};
