/*
 * Gives the winning drags, then two tempting sets: moon and bucket swapped, bucket on secondHat.
 */
import { drag } from '../../engine';

export default {
  solve: [drag('moon', 'head'), drag('carrot', 'nose'), drag('bucket', 'hat')],
  tempting: [drag('bucket', 'head'), drag('carrot', 'nose'), drag('moon', 'hat')],
  temptingOnTheOther: [drag('moon', 'head'), drag('carrot', 'nose'), drag('bucket', 'secondHat')],
};
