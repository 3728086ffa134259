/*
 * Lists moves that leave the level unsolved, each ending with the expected outcome as text.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the peel is let go off the road': [drag('peel', vec(-250, 300)), 'stays, no cross'],
  'a sign is put on the road': [drag('stop', 'spot'), wait(3), 'no cross'],
} satisfies Deeds;
