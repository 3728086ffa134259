import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('sentence')],
  tempting: [drag('pointer', 'teacher'), wait(0.8), tap('teacher')],
};
