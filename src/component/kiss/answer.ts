import { drag, hold, wait } from '../../engine';

/** For every courtship. He is let go below her, and drifts to her lips until he has grown. */
export const kissAnswer = {
  undecided: 'he is still on his way',
  solve: [drag('suitor', { on: 'lips', y: -240 }), wait(6)],
  /** He is held back against the drift. */
  also: [drag({ on: 'smallLips' }, 'lips'), wait(4.5), drag({ on: 'smallLips' }, 'lips'), wait(1.5)],
  tempting: [hold('suitor', 0.3)],
  wrongAtOnce: [drag('suitor', 'lips'), wait(6)],
};
