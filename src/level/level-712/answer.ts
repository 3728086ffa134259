import { setCells } from '../../component/cell-grid';
import { tap } from '../../engine';
import { Level_712 } from './level';

// A bear and a koala, a horse and a unicorn: only nearly.
export default {
  solve: [setCells(Level_712, 2)],
  tempting: [tap('cell0'), tap('cell8')],
  wrongWithAThird: [tap('cell5'), tap('cell1'), tap('cell29')],
};
