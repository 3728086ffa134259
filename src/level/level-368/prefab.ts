import magpie from 'noto:black-bird';
import coin from 'noto:coin';
import fish from 'noto:fish';
import hamster from 'noto:hamster';
import raccoon from 'noto:raccoon';
import ring from 'noto:ring';
import { lineUp } from '../../component/frisking';
import { hall } from '../../look';
import words from './words';

export default lineUp({
  words,
  ground: hall({ horizon: 0 }),
  figures: [
    { frame: magpie, x: -235, y: 40, width: 220 },
    { frame: raccoon, x: 0, y: -90, width: 230 },
    { frame: hamster, x: 235, y: 30, width: 200 },
  ],
  // Everybody has something in there, but only one of them has the ring.
  secrets: [
    { frame: ring, x: 232, y: -6, width: 66 },
    { frame: coin, x: -240, y: 30, width: 60 },
    { frame: fish, x: 0, y: -130, width: 84 },
  ],
});
