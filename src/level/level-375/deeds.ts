/*
 * Names three mistakes that must each bring a cross and send the dragged thing home: carrying the
 * hen, and using the pan while it is empty.
 */
import { drag, tap, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the hen is carried aside': [shift('hen', 90, 90), 'crossed, home'],
  'the empty pan is set on the fire': [drag('pan', 'fire'), 'crossed, home'],
  'the empty pan is laid on the egg': [tap('hen'), wait(0.6), drag('pan', 'egg'), 'crossed, home'],
} satisfies Deeds;
