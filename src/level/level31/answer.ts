import { tap } from '../../engine';

export default {
  afresh: 'the moves count from zero',
  solve: [tap('plus', 9), tap('confirm')],
  tempting: [tap('plus', 8), tap('confirm')],
};
