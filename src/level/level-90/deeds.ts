/*
 * Two ways to go astray with the sums: a full board with two answers interchanged, which must not
 * win, and an answer laid on the wrong place first, which must not spoil the win.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'two of eight answers are interchanged': [
    ...[...'012567'].map((answer) => drag(`answers/${answer}`, `places/${answer}`, 0.3)),
    drag('answers/4', 'places/8'),
    drag('answers/8', 'places/4'),
    'stays, no cross',
  ],
  'an answer is laid on a right one, and taken on to its own place': [
    ...[...'0124567'].map((answer) => drag(`answers/${answer}`, `places/${answer}`, 0.3)),
    drag('answers/8', 'places/0'),
    drag('answers/8', 'places/8'),
    wait(1),
    'won',
  ],
} satisfies Deeds;
