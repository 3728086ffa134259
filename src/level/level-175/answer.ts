import { enter } from '../../component/code-safe';

export default {
  solve: enter('953'),
  /** As it seems to stand in the picture. */
  tempting: enter('356'),
};
