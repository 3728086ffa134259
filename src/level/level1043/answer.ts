import { onRightMarks } from '../../component/mark-slot';
import { drag } from '../../engine';

export default {
  solve: [
    onRightMarks,
    drag('cross0', 'bat'),
    drag('cross1', 'mole'),
    drag('tick0', 'reader'),
    drag('cross2', { on: 'log', x: 40, y: -40 }),
  ],
  tempting: [drag('tick0', 'bat'), drag('cross0', 'mole'), drag('cross1', 'reader'), drag('cross2', 'log')],
};
