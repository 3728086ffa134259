/*
 * Configures a search of a snow lady, drawn by adding lashes and a pink bow to the snowman
 * picture. The bow's loops mirror each other around x 78, the middle of its knot.
 */
import carrot from 'noto:carrot';
import curlingStone from 'noto:curling-stone';
import partyPopper from 'noto:party-popper';
import snowman from 'noto:snowman';
import { frisking } from '../../component/frisking';
import { colours, drawn, line, placed, shape, snow } from '../../look';
import words from './words';

/** One sees at once that she is a lady. */
const lady = drawn(
  'snow-lady',
  128,
  128,
  placed(snowman, 64, 64, 128),
  line('M47 46L42 42M49 44L46 39M79 49L84 46M77 48L80 43', '#303030', 2.2),
  shape('M78 24L62 15Q58 25 63 34ZM78 24L94 15Q98 25 93 34Z', colours.pink),
  shape('M73 19H83V30H73Z', '#d9568b'),
);

/**
 * The suspect is the composed drawing, so the things' positions depend on its width of 470 and its
 * y of -110.
 */
export default frisking({
  words,
  ground: snow(),
  suspect: { frame: lady, width: 470, y: -110 },
  things: [
    { frame: carrot, x: -6, y: 78 },
    { frame: partyPopper, x: 4, y: -20 },
    { frame: curlingStone, x: 0, y: -220 },
  ],
});
