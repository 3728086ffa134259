/*
 * Names one deed: dragging the arrow onto him doesn't win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the arrow is pulled': [drag({ on: 'arrow' }, 'him'), 'not won'],
} satisfies Deeds;
