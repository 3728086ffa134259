/*
 * Sets up a sliding-piece board in a bedroom at night, with sleeping cats as pieces and a
 * skateboard as the vehicle.
 */
import yarn from 'noto:yarn';
import { StaysPut } from '../../component/action-utils';
import { rescue, skateboard } from '../../component/klotski';
import { picture, use } from '../../engine';
import { bedroom } from '../../look';
import { cat } from './cats';
import words from './words';

/**
 * a, d and e stand side by side across the row of mm.
 */
export default rescue({
  words,
  place: bedroom({ night: true, horizon: -395, window: false }),
  layout: ['...dgg', '...de.', 'mmade.', '.ba.ec', '.b.ffc', '.hh..c'],
  look: { ground: '#8079b5', wall: '#4b4684', piece: cat },
  vehicle: skateboard('#f0799f'),
  decor: [picture('yarn', yarn, { x: 265, y: -500, width: 120, with: [use(StaysPut)] })],
});
