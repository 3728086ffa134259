/*
 * Nine wins; the tempting eight leaves out whoever took the photo.
 */
import { countTo } from '../../component/counter';
import { tap } from '../../engine';

export default {
  solve: [countTo(9), tap('confirm')],
  tempting: [tap('plus', 8), tap('confirm')],
};
