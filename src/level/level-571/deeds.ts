/*
 * Two drags onto the ice, each with the result expected of it; neither is the tap that wins.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the dryer is dragged to the ice': [drag('dryer', 'ice'), 'not won'],
  'the mouse is dragged to the ice': [drag('mouse', 'ice'), 'no cross'],
} satisfies Deeds;
