/*
 * A trial that must not win: only the phone is uncovered, then dragged to the boy.
 */
import { drag, stroke, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the phone is laid free and carried to the boy': [
    stroke(
      [-180, -220, -260, -300].flatMap((y) => [vec(10, y), vec(130, y)]),
      1,
    ),
    wait(0.5),
    drag(vec(70, -240), 'boy'),
    'not won',
  ],
} satisfies Deeds;
