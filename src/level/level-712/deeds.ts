/*
 * One cell too many spoils even the right pair.
 */
import { tap } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a third picture is marked beside the right pair': [tap('cell5'), tap('cell1'), tap('cell29'), 'not won'],
} satisfies Deeds;
