/*
 * Checks drops that must not bring up a cross.
 */
import { drag, stroke, vec } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The last crown is let go with its middle 160 above the robe's.
 */
export default {
  'a helmet is laid on a robe': [drag('helmet', 'robe'), 'stays, no cross'],
  'a crown is let go on a guest': [drag('crown', vec(-250, 250)), 'stays, no cross'],
  'the crown touches its robe with its lower edge': [
    stroke([{ on: 'crown', y: -45 }, vec(144, 63), { on: 'robe', y: 115 }], 1),
    'stays, no cross',
  ],
} satisfies Deeds;
