/*
 * Examines the default place to solve, and a point high above the heart as the mistake.
 */
import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  tempting: [examine({ x: 0, y: 140 })],
};
