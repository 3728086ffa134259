import { tap, wait } from '../../engine';

export default {
  solve: [tap('door2'), tap('sheep')],
  tempting: [tap('sheep'), wait(1.2), tap('sheep'), wait(1.2), tap('occupied')],
};
