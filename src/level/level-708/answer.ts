import { setCells } from '../../component/cell-grid';
import { tap } from '../../engine';
import { Level_708 } from './level';

export default {
  solve: [setCells(Level_708, 5), tap('confirm')],
  // As the blocks look from the front.
  tempting: [
    ...[3, 0, 0, 4, 3, 0, 2, 4, 1].map((times, index) => tap(`cell${index}`, times)),
    tap('confirm'),
  ],
};
