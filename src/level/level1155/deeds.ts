/*
 * Checks that a book pushed only sideways does not win.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'her book is swiped aside by 130': [swipe({ on: 'book1' }, vec(-130, 0), 0.3), 'not won'],
} satisfies Deeds;
