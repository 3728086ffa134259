import { add, drag, vec } from '../../engine';
import { PLACE } from './level';

/** The window is taken at its left side, where he doesn't stand in front of it. */
const EDGE = vec(-62, 75);

/** Takes the window to its place, or to somewhere beside that. */
const hang = (beside = vec()) => drag({ on: 'window', ...EDGE }, add(add(PLACE, beside), EDGE));

export default {
  solve: [hang()],
  /** The hand drifts up. */
  also: [hang(vec(5, 40))],
  tempting: [drag('0', 'she'), drag('2', 'he')],
  idleBelowIt: [hang(vec(0, -120))],
};
