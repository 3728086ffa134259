/*
 * Checks that he goes home if let go too soon, and that carrying her to him wins nothing.
 */
import { drag, swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * After 90 their hands don't overlap yet, and that overlap is what judge asks for.
 */
export default {
  'he is let go half way to her': [swipe('he', vec(90, 0), 0.4), 'home'],
  'she is carried to him': [drag({ on: 'she' }, 'he'), 'not won'],
} satisfies Deeds;
