/*
 * Checks that a right tap without moving the sun counts as wrong.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the right flower is tapped at once': [tap('answer'), 'crossed'],
} satisfies Deeds;
