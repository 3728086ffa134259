/*
 * Sets up a sliding-piece board at a beach, with river swimmers as pieces and a leaf as the
 * vehicle.
 */
import shell from 'noto:spiral-shell';
import { StaysPut } from '../../component/action-utils';
import { rescue } from '../../component/klotski';
import { picture, use } from '../../engine';
import { beach } from '../../look';
import { leaf, swimmer } from './river';
import words from './words';

/**
 * Three upright pieces, e, a and f, cross the row of mm.
 */
export default rescue({
  words,
  place: beach({ horizon: -200, palm: false }),
  layout: ['...b..', '...ba.', 'mme.af', 'd.e.af', 'd.e.gg', '....cc'],
  look: { ground: '#5db7e6', wall: '#e8c884', piece: swimmer },
  vehicle: leaf,
  decor: [picture('shell', shell, { x: 265, y: -500, width: 90, angle: 20, with: [use(StaysPut)] })],
});
