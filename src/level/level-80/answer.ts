import { tap, wait } from '../../engine';

export default {
  solve: [tap('hair'), wait(0.5), tap('mole'), wait(0.5), tap('glove'), wait(0.7), tap('B')],
  tempting: [tap('B'), wait(1.2), tap('hair'), wait(0.5), tap('glove'), wait(0.7), tap('second')],
};
