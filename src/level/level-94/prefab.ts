/*
 * Gives the shared frisking level a hedgehog as suspect and three prickly things with their
 * places; no rules are set up here.
 */
import cactus from 'noto:cactus';
import hedgehog from 'noto:hedgehog';
import pushpin from 'noto:pushpin';
import sewingNeedle from 'noto:sewing-needle';
import { frisking } from '../../component/frisking';
import { forest } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: forest(),
  suspect: { frame: hedgehog, width: 560, y: -110 },
  things: [
    { frame: pushpin, x: 30, y: -10 },
    { frame: sewingNeedle, x: 170, y: -90 },
    { frame: cactus, x: 20, y: -170 },
  ],
});
