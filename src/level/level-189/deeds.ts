/*
 * Checks that a cow dropped away from the bowl returns home, and that reversing the roles doesn't
 * win.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cow is let go on the grass': [drag('cow', vec(250, -300)), 'home, no cross'],
  'the bowl is carried to the cow': [drag('bowl', 'cow'), 'not won'],
} satisfies Deeds;
