import { drag } from '../../engine';

export default {
  solve: [drag('hair', 'head')],
  tempting: [drag('0', 'head'), drag('1', 'head'), drag('2', 'head')],
};
