/*
 * Drops the glasses on the parcel and expects no cross.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the glasses are let go on the parcel': [drag('glasses', vec(150, -200)), 'stays, no cross'],
} satisfies Deeds;
