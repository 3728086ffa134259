import { tap, wait } from '../../engine';

export default {
  solve: [tap('confirm')],
  tempting: [tap('plus', 5), tap('confirm'), wait(0.8), tap('pile')],
};
