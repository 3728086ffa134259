import { examine } from '../../component/consultation';

export default {
  solve: [examine()],
  /** Its head looks as if it did. */
  tempting: [examine({ x: -250, y: 90 })],
};
