/*
 * Lists taps by node name: the cheeks win, the other three tempt.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('cheeks')],
  tempting: [tap('bowl'), tap('pot'), tap('bucket')],
};
