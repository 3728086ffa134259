/*
 * Scripted touches: three taps on the sow win, one tap after the others doesn't.
 */
import { swipe, tap, wait } from '../../engine';

/**
 * A wait of 0.4 outlasts the 0.2 seconds of growing, in which taps are ignored.
 */
export default {
  solve: [tap('sow'), wait(0.4), tap('sow'), wait(0.4), tap('sow')],
  tempting: [tap('light'), wait(0.4), tap('heavy'), tap('sow')],
  idlePulledOut: [swipe({ x: -152, y: 0 }, { x: 0, y: 190 }), wait(0.4), tap('sow', 2)],
};
