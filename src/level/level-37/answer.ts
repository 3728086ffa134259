import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  /** His legs are fine, all the way down. */
  tempting: [examine({ x: 40, y: -180 })],
};
