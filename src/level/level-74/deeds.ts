/*
 * Expects no win from tapping the man or carrying the photo to the woman.
 */
import { drag, tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the parcel is opened and the man tapped': [tap('parcel'), wait(0.6), tap({ on: 'man/person' }), 'not won'],
  'the photo is carried to the woman': [tap('parcel'), wait(0.6), drag('photo', 'woman/person'), 'not won'],
} satisfies Deeds;
