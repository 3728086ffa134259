/*
 * Sets up a baggage check by giving the shared frisking component a hall, a suitcase as the
 * suspect and three things to find, each with its place.
 */
import bomb from 'noto:bomb';
import firecracker from 'noto:firecracker';
import luggage from 'noto:luggage';
import scissors from 'noto:scissors';
import { frisking } from '../../component/frisking';
import { hall } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: hall({ wall: '#e4e9f2', floor: '#8fa3c0', light: false }),
  suspect: { frame: luggage, width: 520, y: -100 },
  things: [
    { frame: firecracker, x: -60, y: 10 },
    { frame: scissors, x: 36, y: -70 },
    { frame: bomb, x: -70, y: -170 },
  ],
});
