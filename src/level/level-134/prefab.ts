/*
 * Sets up a sliding-piece board on a classroom backdrop, with desk things as pieces and a
 * skateboard as the vehicle.
 */
import books from 'noto:books';
import { StaysPut } from '../../component/action-utils';
import { rescue, skateboard } from '../../component/klotski';
import { picture, use } from '../../engine';
import { classroom } from '../../look';
import { stationery } from './stationery';
import words from './words';

/**
 * d and e both cross the row of mm; e has a free cell above it.
 */
export default rescue({
  words,
  place: classroom({ horizon: -395, wall: '#dbe9ff' }),
  layout: ['ff..d.', '...ed.', 'mm.ed.', '.ag.bb', '.agccc', '......'],
  look: { ground: '#a3b7da', wall: '#5f86c9', piece: stationery },
  vehicle: skateboard('#7ed36f'),
  decor: [picture('books', books, { x: 265, y: -492, width: 150, with: [use(StaysPut)] })],
});
