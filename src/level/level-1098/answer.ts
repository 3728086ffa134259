import { tap } from '../../engine';

export default {
  solve: [tap('left0'), tap('right1'), tap('left2'), tap('right3'), tap('left4')],
  /** The same one twice, and a place where nothing differs. */
  tempting: [
    tap('left0', 2),
    tap('right0'),
    tap('left1'),
    tap('left2'),
    tap('left3'),
    tap({ x: -290, y: -20 }),
  ],
};
