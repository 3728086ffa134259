import { drag, tap } from '../../engine';

export default {
  solve: [drag('sun/body', 'ice2')],
  // The plastic one can't be told by a tap.
  tempting: [tap('sun/body'), tap('ice3')],
};
