/*
 * Lists moves for playing the level: shutting the lid wins, three eaten chocolates lose, a tap
 * does nothing.
 */
import { swipe, tap, wait } from '../../engine';

export default {
  solve: [swipe({ on: 'box', y: 130 }, { x: 0, y: -220 })],
  tempting: [tap('chocolate0'), wait(0.7), tap('chocolate1'), wait(0.7), tap('chocolate2')],
  idle: [tap({ on: 'box', y: 130 })],
};
