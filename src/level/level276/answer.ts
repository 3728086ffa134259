import { drag, tap } from '../../engine';

export default {
  solve: [drag('pork', 'sheep3')],
  also: [tap('sheep3')],
  tempting: [tap('sheep5'), drag('grass1', 'mouth')],
};
