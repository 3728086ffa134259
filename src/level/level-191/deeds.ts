/*
 * Describes a short pull at the filter that must not win.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the filter is pulled down a little': [swipe('filter', vec(10, -55)), 'not won'],
} satisfies Deeds;
