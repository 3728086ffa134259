import { drag, hold, wait } from '../../engine';

/** For every courtship. He is let go at her lips, and arrives when he has grown. */
export const kissAnswer = {
  undecided: 'he is still on his way',
  solve: [drag('suitor', 'lips'), wait(6)],
  tempting: [hold('suitor', 0.3)],
  wrongBelowHer: [drag('suitor', { on: 'lips', y: -260 }), wait(6)],
};
