/*
 * Solves the level by wedging the block in before pressing the six teeth; the tempting moves press
 * them without it.
 */
import { drag, type Move, tap, wait } from '../../engine';

/**
 * A tooth sinks for 0.3 seconds and further presses are ignored meanwhile, hence the wait of 0.4
 * after each.
 */
const press = (...teeth: number[]): Move[] =>
  teeth.flatMap((tooth) => [tap({ on: `teeth/${tooth}` }), wait(0.4)]);

export default {
  solve: [drag('block', { x: 0, y: -40 }), wait(0.5), ...press(0, 1, 2, 3, 4, 5)],
  tempting: press(2, 0, 5, 3, 1, 4),
};
