import { drag, tap } from '../../engine';

export default {
  solve: [drag('pork', 'sheep3')],
  tempting: [tap('sheep5'), drag('grass1', 'mouth')],
  /** It has its disguise on. */
  wrongWithoutMeat: [tap('sheep3')],
};
