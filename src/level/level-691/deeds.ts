/*
 * Pairs one deed, a drag along the puddle, with the outcome 'crossed'.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The puddle is 320 wide and centred on x 0, so a drag from -160 to 0 passes over its left half.
 */
export default {
  'a stroke goes over half of the puddle': [drag(vec(-160, -330), vec(0, -330)), 'crossed'],
} satisfies Deeds;
