/*
 * Checks that one pull, however long, is not enough.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * A drag begins with one touch, hence counts as one tug.
 */
export default {
  'the beard is pulled once': [drag('rightBeard', vec(175, -320)), 'not won'],
} satisfies Deeds;
