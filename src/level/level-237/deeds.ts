/*
 * Pairs further moves in the window level with the outcome expected of each.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The first drag ends at (11, 35), which is 120 below `PLACE` and so beyond the limit of 50.
 */
export default {
  'the window is led below its place': [drag('window', { on: 'window', x: 259, y: -120 }), 'not won, stays'],
  'the cactus is carried to her': [drag('presents/0', 'she'), 'no cross'],
} satisfies Deeds;
