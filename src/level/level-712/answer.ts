import { tap } from '../../engine';

// A bear and a koala, a horse and a unicorn: only nearly.
export default {
  afresh: 'a mark too much has to be cleared again',
  solve: [tap('cell1'), tap('cell29')],
  tempting: [tap('cell0'), tap('cell8')],
  wrongWithAThird: [tap('cell5'), tap('cell1'), tap('cell29')],
};
