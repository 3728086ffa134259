import { drag } from '../../engine';

export default {
  solve: [drag('mummy', 'boy')],
  tempting: [drag('0', 'boy'), drag('1', 'boy')],
};
