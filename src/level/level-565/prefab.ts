/*
 * Hands frisking a beach, a large dinosaur as the suspect and three things with their places, and
 * adds no rules of its own.
 */
import banana from 'noto:banana';
import duck from 'noto:duck';
import tRex from 'noto:t-rex';
import toothbrush from 'noto:toothbrush';
import { frisking } from '../../component/frisking';
import { beach } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: beach({ sunX: 680 }),
  suspect: { frame: tRex, width: 540, y: -100 },
  things: [
    { frame: duck, x: 26, y: -40 },
    { frame: toothbrush, x: -186, y: 6 },
    { frame: banana, x: 80, y: -150 },
  ],
});
