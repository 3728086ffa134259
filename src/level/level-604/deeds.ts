/*
 * Expects no win from dragging the bun, because the rule only registers the sausage as a piece.
 */
import { drag, tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the bun is carried to the sausage': [tap('copy'), wait(0.6), drag('bun', 'sausage'), 'not won'],
} satisfies Deeds;
