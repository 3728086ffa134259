/*
 * Pairs three drags with what is expected of each, such as no win, a cross or no cross.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the girl is let go high up, far from the puddle': [drag('girl', vec(120, 250)), 'not won, crossed, home'],
  'the roof is carried away': [drag({ on: 'stop', y: 215 }, vec(-226, 250)), 'not won'],
  'the boy is carried to her': [drag({ on: 'boy' }, 'girl'), 'no cross'],
} satisfies Deeds;
