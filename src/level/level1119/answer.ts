/*
 * Gestures for level 1119: three pulls downwards that solve it, and others that do not.
 */
import { swipe, tap, wait } from '../../engine';

const pull = swipe('sleeve', { x: 0, y: -140 }, 0.3);
/**
 * It goes 130 across and 60 down, and a movement that is wider than it is deep is no pull.
 */
const aside = swipe('sleeve', { x: -130, y: -60 }, 0.3);

/**
 * The hat needs 1.2 s to make the rabbit vanish. The pauses of 0.4 s outlast the 0.3 s in which no
 * further pull counts.
 */
export default {
  anyhow: 'any movement downwards is a pull',
  solve: [wait(1.3), pull, wait(0.4), pull, wait(0.4), pull],
  idleAside: [wait(1.3), aside, wait(0.4), aside, wait(0.4), aside],
  tempting: [wait(1.4), tap('covering'), wait(0.7)],
};
