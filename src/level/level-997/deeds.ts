/*
 * Drags both cups slowly to test the limit of 100 units: (60, -120) is about 134 long and counts
 * as a push, while 60 is still a choice and gets the cross.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cup is pushed aside slowly': [
    drag('rightCup', { on: 'rightCup', x: 60, y: -120 }, 1.4),
    'no cross, stays',
  ],
  'a cup is pushed by steps below 2': [drag('leftCup', { on: 'leftCup', x: 60 }, 3), 'crossed, stays'],
} satisfies Deeds;
