import { onRightMarks } from '../../component/mark-slot';
import { drag } from '../../engine';

export default {
  solve: [
    onRightMarks,
    drag('glad', 'winner'),
    drag('crying', 'child'),
    drag('screaming', 'visited'),
    drag('angry', 'waiting'),
  ],
  tempting: [
    drag('glad', 'winner'),
    drag('angry', 'child'),
    drag('screaming', 'visited'),
    drag('crying', 'waiting'),
  ],
};
