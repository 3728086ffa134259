/*
 * Checks that insoles moved too little do not win.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the insoles are moved by 30': [swipe('insoles', vec(30, 0), 0.4), 'not won'],
} satisfies Deeds;
