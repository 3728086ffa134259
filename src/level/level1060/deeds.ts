/*
 * An attempt at level 1060 in which a finger drags the baby without the hands and then tries to
 * close; it must not win.
 */
import { cut } from '../../component/surgery';
import { drag, stroke, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a finger carries the baby itself': [
    cut,
    wait(3.8),
    stroke([{ on: 'inside' }, vec(120, 0), vec(290, -290)], 0.8),
    wait(3),
    drag(vec(0, -300), vec(0, 60), 1),
    'not won',
  ],
} satisfies Deeds;
