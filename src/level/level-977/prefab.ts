/*
 * Wraps an alarm clock in bubble wrap, 7 rows by 6 columns, and describes how it rings.
 */
import clock from 'noto:alarm-clock';
import { parcelLevel } from '../../component/bubble-wrap';
import { picture } from '../../engine';
import { bedroom, colours } from '../../look';
import { alarm } from '../../sound';
import words from './words';

/**
 * Swings between -6 and 6 from 0.7 s on; the last entry, index 25, gives 6 at 2.2 s, just before
 * the rest at 2.4.
 */
const rings = Array.from({ length: 26 }, (_, index) => [0.7 + index * 0.06, index % 2 ? 6 : -6]);

export default parcelLevel({
  words,
  place: [bedroom()],
  thing: picture('thing', clock, { y: -90, width: 600 }),
  motion: {
    angle: { 0: 0, ...Object.fromEntries(rings), 2.4: 0 },
    scale: { 0: 1, 0.7: 1, 0.8: 1.06, 2.3: 1.06, 2.4: 1 },
  },
  sound: alarm,
  colour: colours.orange,
  rows: 7,
  columns: 6,
  clickTwice: 20,
});
