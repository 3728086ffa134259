/*
 * Pairs what a player might do with the outcome expected of it.
 */
import { drag, tap } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The last entry of each list is the expectation. At his feet the mark is more than 100 from the
 * hook, so it goes home.
 */
export default {
  'the question mark is tapped': [tap('question-mark'), 'not won'],
  "the question mark is let go at the pirate's feet": [
    drag('question-mark', { on: 'pirate', y: -110 }),
    'not won, home',
  ],
  'the umbrella is tapped': [tap({ on: 'umbrella' }), 'no cross'],
} satisfies Deeds;
