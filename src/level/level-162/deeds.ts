/*
 * Plays a tap on the wax and one on the car, which together must count as no mistake.
 */
import { tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the wax is tapped, then the car': [tap('wax-tin'), wait(0.5), tap(vec(0, -60)), 'no cross'],
} satisfies Deeds;
