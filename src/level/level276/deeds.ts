/*
 * Expects no cross when a finger slides from a sheep into the sky.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a finger that began on a sheep is lifted in the sky': [drag('sheep5', vec(0, 300)), 'no cross'],
} satisfies Deeds;
