import { drag } from '../../engine';

export default {
  solve: [drag('he', 'she')],
  also: [drag('she', 'he')],
  alsoBesideHer: [drag('he', { x: -85, y: -180 })],
  tempting: [drag('0', 'he'), drag('1', 'she')],
};
