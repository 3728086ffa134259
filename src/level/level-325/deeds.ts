/*
 * Scripts a failed attempt: both parts are dragged, but submitting must leave the level unwon and
 * crossed.
 */
import { drag, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the second half is 70 off its place': [
    drag({ on: 'part0' }, vec(-86, 77)),
    drag({ on: 'part1' }, vec(4, 71)),
    wait(0.3),
    tap('submit'),
    'not won, crossed',
  ],
} satisfies Deeds;
