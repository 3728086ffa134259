import { tap, wait } from '../../engine';

export default {
  afresh: 'the number is right as it stands',
  solve: [tap('confirm')],
  tempting: [tap('plus', 5), tap('confirm'), wait(0.8), tap('pile')],
};
