/*
 * Pairs one drag with its expected outcome: the board goes home, and no cross appears.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the board is held before the girl': [drag('board', { on: 'blown' }), 'home, no cross'],
} satisfies Deeds;
