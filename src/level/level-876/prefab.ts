/*
 * Describes an egg under bubble wrap that hatches once it is unpacked.
 */
import chick from 'noto:hatching-chick';
import { parcelLevel } from '../../component/bubble-wrap';
import { picture } from '../../engine';
import { colours, drawn, groundShadow, meadow, oval, shape } from '../../look';
import { chirp } from '../../sound';
import words from './words';

/**
 * The grey outline lies under a paler one set slightly up and to the left, which leaves a shaded
 * edge at the lower right.
 */
const egg = drawn(
  'egg',
  128,
  128,
  shape('M64 6C92 6 110 52 110 78C110 106 90 124 64 124C38 124 18 106 18 78C18 52 36 6 64 6Z', '#c9ccd1'),
  shape('M62 6C88 6 104 50 104 74C104 100 86 116 62 116C38 116 20 100 20 76C20 50 36 6 62 6Z', '#eceef0'),
  oval(42, 46, 7, 17, '#ffffff'),
);

/**
 * The egg trembles from 0.7 s and turns into the chick at 1, exactly when the angle is back at 0.
 * With `anchorY: 0` the squash to 0.92 keeps its foot on the ground.
 */
export default parcelLevel({
  words,
  place: [meadow({ horizon: -180 }), picture('shade', groundShadow(360), { y: -388 })],
  thing: picture('thing', egg, { y: -400, width: 600, anchorY: 0 }),
  motion: {
    frame: { 0: egg, 1: chick },
    angle: { 0: 0, 0.7: 0, 0.78: -4, 0.86: 4, 0.94: -4, 1: 0 },
    scaleY: { 0: 1, 1: 0.92, 1.2: [1.06, 'sineOut'], 1.5: [1, 'sineInOut'] },
  },
  sound: chirp,
  colour: colours.pink,
  rows: 6,
  columns: 6,
});
