/*
 * Lists moves under the name of a deed, and ends each list with the outcome expected.
 */
import { stroke, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a figure is tapped at once': [tap('figure0'), 'crossed'],
  'the lens goes over the ring, and the thief is tapped': [
    stroke([{ on: 'glass/lens' }, 'ring', vec(-60, -420)], 1),
    tap('figure2'),
    'not won, crossed',
  ],
} satisfies Deeds;
