/*
 * Expects a cross for a tap on a sheet still hanging.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'one is tapped while covered': [tap('sheet2'), 'crossed'],
} satisfies Deeds;
