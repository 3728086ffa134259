import { tap, wait } from '../../engine';

export default {
  undecided: 'balls fall into the jar one by one',
  solve: [tap('large', 3), wait(1), tap('small', 20), wait(6)],
  tempting: [tap('small', 20), wait(2), tap('large', 3), wait(4)],
};
