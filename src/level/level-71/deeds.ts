/*
 * Lists other taps and pulls in level 71 and what should come of them.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * Even with the pillow found, a tap on the woman herself is not an answer.
 */
export default {
  'a woman is tapped at once': [tap('first/person'), 'no cross'],
  'the pillow is found, and she herself tapped': [tap('belly2'), wait(0.8), tap('second/person'), 'not won'],
  'the pillow is pulled out and let go elsewhere': [
    drag('belly2', vec(0, -350)),
    wait(0.8),
    tap('btnB'),
    'not won',
  ],
} satisfies Deeds;
