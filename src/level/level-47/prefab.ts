/*
 * Has no rules of its own: it gives frisking the texts, the sea, a penguin as the suspect and
 * three things with their places, and exports the level that frisking makes of them.
 */
import fish from 'noto:fish';
import flyingDisc from 'noto:flying-disc';
import hockey from 'noto:ice-hockey';
import penguin from 'noto:penguin';
import { frisking } from '../../component/frisking';
import { sea } from '../../look';
import words from './words';

export default frisking({
  words,
  ground: sea(),
  suspect: { frame: penguin, width: 470, y: -110 },
  things: [
    { frame: hockey, x: 10, y: -40 },
    { frame: fish, x: -10, y: -190 },
    { frame: flyingDisc, x: -14, y: 64 },
  ],
});
