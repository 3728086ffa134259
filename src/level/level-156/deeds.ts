/*
 * Names one deed: a hammer left on the hand stays there.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the hammer rests on the hand': [drag('hammer', 'hand'), wait(1), 'no cross, stays'],
} satisfies Deeds;
