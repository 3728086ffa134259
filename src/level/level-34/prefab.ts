import carrot from 'noto:carrot';
import curlingStone from 'noto:curling-stone';
import partyPopper from 'noto:party-popper';
import snowman from 'noto:snowman';
import { frisking } from '../../component/frisking';
import { snow } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: snow(),
  suspect: { frame: snowman, width: 470, y: -110 },
  things: [
    { frame: carrot, x: -6, y: 96 },
    { frame: partyPopper, x: 4, y: -10 },
    { frame: curlingStone, x: 0, y: -220 },
  ],
});
