import { tap, wait } from '../../engine';

const next = [tap('right'), wait(0.6)];

export default {
  solve: [
    ...next,
    ...next,
    tap('confirm'),
    wait(0.3),
    ...next,
    ...next,
    tap('confirm'),
    wait(1),
    tap('confirm'),
  ],
  tempting: [tap('left'), wait(0.6), tap('confirm'), wait(1)],
};
