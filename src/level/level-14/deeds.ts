/*
 * Scripts two ways of turning the flock that must not win.
 */
import { drag, stroke, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';
import { circles } from './answer';

/**
 * 246 degrees gives about x -214, y -345, the lower left.
 */
export default {
  'the flock is pushed on by 8 degrees, again and again': [
    ...Array.from({ length: 105 }, () => [drag(vec(117, -47), vec(88, -33), 0.1), wait(0.3)]).flat(),
    'not won',
  ],
  'the flock is taken at its lower left and goes round three times': [stroke(circles(3, 246), 3), 'not won'],
} satisfies Deeds;
