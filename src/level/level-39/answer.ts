import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  /** Something must be wrong with his head. */
  tempting: [examine({ x: -30, y: 30 })],
};
