/*
 * Gives the shared frisking level a turkey as suspect and three things with their places; the play
 * itself comes from frisking, not from here.
 */
import egg from 'noto:egg';
import pie from 'noto:pie';
import tomato from 'noto:tomato';
import turkey from 'noto:turkey';
import { frisking } from '../../component/frisking';
import { meadow } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: meadow({ sun: 'none', cloud: false }),
  suspect: { frame: turkey, width: 520, y: -100 },
  things: [
    { frame: pie, x: 100, y: 70 },
    { frame: tomato, x: -30, y: -70 },
    { frame: egg, x: 150, y: -60 },
  ],
});
