import { close, cut } from '../../component/surgery';
import { drag, stroke, wait } from '../../engine';

/** Takes the tool over all that is inside. */
const clear = stroke(
  [
    'tongs',
    { x: -70, y: -320 },
    { x: -110, y: -230 },
    { x: -30, y: -230 },
    { x: -30, y: -150 },
    { x: -110, y: -150 },
    { x: -70, y: -120 },
  ],
  2,
);

export default {
  unshown: 'the work inside takes its time',
  solve: [cut, wait(2.2), clear, close],
  tempting: [drag('tongs', { x: 0, y: -150 })],
  /** It takes a knife. */
  idleByHand: [drag('cursor', { x: 0, y: -345 }, 1.2)],
};
