/*
 * Pairs drags that end away from his eyes with what must follow: the glasses stay.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the glasses are let go in the air': [drag('glasses', vec(-20, 60)), 'stays, no cross'],
  'the glasses are laid on his lap': [drag('glasses', { on: 'grandpa', y: -80 }), 'not won, stays'],
} satisfies Deeds;
