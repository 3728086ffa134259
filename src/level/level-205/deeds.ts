/*
 * A flat dash 45 units long, from x -110 to -65, must not win the level within six seconds.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a dash of 45 hangs in his way': [drag(vec(-110, -260), vec(-65, -260), 0.2), wait(6), 'not won'],
} satisfies Deeds;
