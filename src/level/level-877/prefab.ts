/*
 * Describes a cactus under bubble wrap where some bubbles need a second press, set by
 * `clickTwice`.
 */
import cactus from 'noto:cactus';
import { parcelLevel } from '../../component/bubble-wrap';
import { picture } from '../../engine';
import { colours, desert, groundShadow } from '../../look';
import { boing } from '../../sound';
import words from './words';

/**
 * The cactus waits until 0.7 s, ducks to 0.92, stretches to 1.06 and settles at 1.4, all from its
 * foot because of `anchorY: 0`.
 */
export default parcelLevel({
  words,
  place: [desert({ horizon: -200 }), picture('shade', groundShadow(240), { y: -396 })],
  thing: picture('thing', cactus, { y: -410, width: 620, anchorY: 0 }),
  motion: {
    scaleY: { 0: 1, 0.7: 1, 0.85: [0.92, 'sineOut'], 1.1: [1.06, 'sineOut'], 1.4: [1, 'sineInOut'] },
  },
  sound: boing,
  colour: colours.purple,
  rows: 6,
  columns: 6,
  clickTwice: 16,
});
