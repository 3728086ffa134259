/*
 * Taps the women themselves, before and after the licence is found.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Tapping the wife isn't an answer: isRight accepts only option A's node.
 */
export default {
  'a woman is tapped at once': [tap('womanA/person'), 'no cross'],
  'the licence is found, and the wife herself tapped': [
    tap('booklet'),
    wait(0.8),
    tap('womanA/person'),
    'not won',
  ],
} satisfies Deeds;
