import { drag } from '../../engine';

export default {
  solve: [drag('he', 'she')],
  also: [drag('she', 'he')],
  tempting: [drag('0', 'he'), drag('1', 'she')],
};
