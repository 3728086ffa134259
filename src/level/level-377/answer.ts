import { tap } from '../../engine';

export default {
  solve: [tap('touch1'), tap('touch22'), tap('touch3'), tap('touch42'), tap('touch5')],
  /** One of them in both pictures, and a crab that is the same. */
  tempting: [
    tap('touch1'),
    tap('touch12'),
    tap('touch2'),
    tap('touch3'),
    tap('touch4'),
    tap({ x: 25, y: -8 }),
  ],
};
