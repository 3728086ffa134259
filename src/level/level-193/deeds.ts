/*
 * States how far the loose bomb may be moved before it counts as thrown.
 */
import { drag, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

/**
 * It starts at x = 180: 110 more makes 290, within the edge of 300, and 200 more makes 380, beyond
 * it.
 */
export default {
  'the bomb is cut off and moved 60 aside': [drag('crab', 'rope'), wait(0.8), shift('bomb', 60), 'stays'],
  'the bomb is cut off and moved 110 aside': [drag('crab', 'rope'), wait(0.8), shift('bomb', 110), 'not won'],
  'the bomb is cut off and carried past 300': [drag('crab', 'rope'), wait(0.8), shift('bomb', 200), 'won'],
} satisfies Deeds;
