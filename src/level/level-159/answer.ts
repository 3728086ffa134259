import { drag } from '../../engine';

export default {
  solve: [drag('plate', 'him')],
  tempting: [drag('plate', 'dog')],
};
