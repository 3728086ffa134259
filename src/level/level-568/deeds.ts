/*
 * Checks two ways of playing that must not win: tapping too fast, where taps during a flight are
 * ignored, and dragging the last thing away instead of tapping it.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'all five are tapped within a second': [
    ...['pizza', 'pencil', 'watermelon', 'lollipop', 'strawberry'].map((name) => tap(`camp/${name}`)),
    'not won',
  ],
  'the last one is dragged away': [
    ...['pencil', 'watermelon', 'lollipop', 'strawberry'].flatMap((name) => [tap(`camp/${name}`), wait(0.9)]),
    drag('camp/pizza', vec(0, -534)),
    'not won',
  ],
} satisfies Deeds;
