/*
 * Checks that a hook dropped far from his cuff goes home and wins nothing.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the hook is let go on his boots': [drag('hook', { on: 'pirate', y: -100 }), 'not won, home'],
} satisfies Deeds;
