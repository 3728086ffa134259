import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('sentence')],
  also: [drag('chalk', 'sentence')],
  tempting: [tap('chalk'), wait(0.8), drag('pointer', 'teacher'), wait(0.8), tap('teacher')],
};
