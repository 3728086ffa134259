import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  /** He has butterflies, but they don't hurt. */
  tempting: [examine({ x: -30, y: -250 })],
};
