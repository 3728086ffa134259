/*
 * Opens the parcel, waits out its fade of 0.2 seconds, then taps the photo.
 */
import { tap, wait } from '../../engine';

export default {
  solve: [tap('parcel'), wait(0.5), tap('photo'), wait(1)],
  idleOnHim: [tap('parcel'), wait(0.5), tap({ on: 'man/person' })],
  tempting: [tap('parcel'), wait(0.1), tap('parcel')],
};
