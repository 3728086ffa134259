/*
 * Configures a search of a kangaroo that carries three things.
 */
import boomerang from 'noto:boomerang';
import boxingGlove from 'noto:boxing-glove';
import kangaroo from 'noto:kangaroo';
import waterPistol from 'noto:water-pistol';
import { frisking } from '../../component/frisking';
import { desert } from '../../look';
import words from './words';

/**
 * The things' positions are tuned to this picture at width 520 and y -100, so resizing or moving
 * the suspect means placing them again.
 */
export default frisking({
  words,
  ground: desert({ horizon: -96 }),
  suspect: { frame: kangaroo, width: 520, y: -100 },
  things: [
    { frame: boxingGlove, x: 24, y: -128 },
    { frame: boomerang, x: 124, y: -92 },
    { frame: waterPistol, x: -112, y: -50 },
  ],
});
