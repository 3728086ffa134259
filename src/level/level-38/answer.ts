import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  /** The motor looks alarming. */
  tempting: [examine({ x: -20, y: -190 })],
};
