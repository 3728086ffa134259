/*
 * One extra play: a paint dragged upwards and let go, with 'no cross' expected.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a pot of paint is let go on the grass': [drag('paints/0', vec(0, -300)), 'no cross'],
} satisfies Deeds;
