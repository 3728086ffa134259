/*
 * Order matters in solve: the roast is inactive until the marshmallow is on.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('marshmallow', 'hand'), drag('roast', 'dragon')],
  tempting: [drag('marshmallow', 'dragon'), drag('1', 'dragon'), drag('0', 'girl')],
};
