import { setCells } from '../../component/cell-grid';
import { tap } from '../../engine';
import { Level_712 } from './level';

// A bear and a koala, a horse and a unicorn: only nearly.
export default {
  tapTells: 'the second tap is judged, also if it clears the first cell again',
  solve: [setCells(Level_712, 2)],
  tempting: [tap('cell0'), tap('cell8')],
  wrongWithAThird: [tap('cell5'), tap('cell1'), tap('cell29')],
};
