/*
 * Builds a frisking level in a street, with an elephant as the suspect and three things placed at
 * their own coordinates.
 */
import baguetteBread from 'noto:baguette-bread';
import elephant from 'noto:elephant';
import mouse from 'noto:mouse';
import peanuts from 'noto:peanuts';
import { friskingWithTwo } from '../../component/frisking';
import { street } from '../../look';
import words from './words';

export default friskingWithTwo({
  words,
  ground: street(),
  suspect: { frame: elephant, width: 560, y: -90 },
  things: [
    { frame: peanuts, x: -150, y: 30 },
    { frame: mouse, x: 100, y: -120 },
    { frame: baguetteBread, x: -75, y: -25 },
  ],
});
