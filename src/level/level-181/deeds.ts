/*
 * Lets the cross go beside the button and expects it back home.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the cross is let go on the desk': [drag('cross', vec(0, -400)), 'home, no cross'],
} satisfies Deeds;
