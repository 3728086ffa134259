/*
 * Sets up a frisking level on a stage with a peacock as the suspect, using the variant with two,
 * which its words match by taking twoGlasses.
 */
import feather from 'noto:feather';
import flute from 'noto:flute';
import nailPolish from 'noto:nail-polish';
import peacock from 'noto:peacock';
import { friskingWithTwo } from '../../component/frisking';
import { stage } from '../../look';
import words from './words';

export default friskingWithTwo({
  words,
  ground: stage(),
  suspect: { frame: peacock, width: 560, y: -90 },
  things: [
    { frame: feather, x: -146, y: 4 },
    { frame: nailPolish, x: 140, y: 0 },
    { frame: flute, x: 4, y: -30 },
  ],
});
