/*
 * Describes a search level and leaves its workings to the shared frisking builder: a kitchen, a
 * large suspect, and three things with the places where they are hidden.
 */
import balloon from 'noto:balloon';
import hotPepper from 'noto:hot-pepper';
import nestingDolls from 'noto:nesting-dolls';
import spoon from 'noto:spoon';
import { frisking } from '../../component/frisking';
import { kitchen } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: kitchen({ window: false }),
  suspect: { frame: nestingDolls, width: 480, y: -110 },
  things: [
    { frame: spoon, x: 4, y: 72 },
    { frame: hotPepper, x: -70, y: -80 },
    { frame: balloon, x: 64, y: -170 },
  ],
});
