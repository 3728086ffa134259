/*
 * Pulls the last man forward and then taps the snail behind him.
 */
import { drag, tap, wait } from '../../engine';

/**
 * The wait outlasts the 0.1 s in which he closes the gap; before that a tap on the snail does
 * nothing.
 */
const moveUp = (x: number) => [drag('last', { on: 'last', x }), wait(0.2), tap({ on: 'snail' })];

/**
 * Past 100 he stays in front, so 170 wins. At 90 he isn't far enough, and a pull of -170 doesn't
 * move him at all.
 */
export default {
  solve: moveUp(170),
  tempting: [tap('0'), wait(1), tap('last')],
  idleABit: moveUp(90),
  idleBack: moveUp(-170),
};
