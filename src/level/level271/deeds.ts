/*
 * Names each trial by what is done, and lists its moves first and the expected outcome last.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cushion is let go 110 beside the footprint': [
    drag('cushion', { on: 'footprint', y: 110 }),
    'not won, stays',
  ],
  'the dish is let go on the guest': [drag('dish', 'guest'), 'stays, no cross'],
} satisfies Deeds;
