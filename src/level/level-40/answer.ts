import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  /** Nobody at the front door. */
  tempting: [examine({ x: 60, y: -300 })],
};
