/*
 * Both sequences rub all three clouds away first, since an earlier tap chooses nobody.
 */
import { rub, tap } from '../../engine';

const clear = [0, 1, 2].map((index) => rub(`cloud${index}-layer`));

export default {
  solve: [...clear, tap('1')],
  tempting: [...clear, tap('0'), tap('2')],
};
