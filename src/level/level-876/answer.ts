/*
 * The solving slide takes all 6 rows and 6 columns; the tempting one is a row short.
 */
import { slideOver } from '../../component/bubble-wrap';

export default {
  anyhow: 'the bubbles pop under whatever finger comes along',
  solve: [slideOver(6, 6)],
  tempting: [slideOver(5, 6)],
};
