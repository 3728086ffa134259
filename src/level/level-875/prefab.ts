/*
 * Describes a vase under bubble wrap and leaves the play itself to `parcelLevel`.
 */
import vase from 'noto:amphora';
import { parcelLevel } from '../../component/bubble-wrap';
import { picture } from '../../engine';
import { colours, hall, pedestal } from '../../look';
import { squeak } from '../../sound';
import words from './words';

/** Seconds between two shivers. */
const SHIVER = 0.08;
/**
 * Turns go left and right in steps of 0.08 s, from 0.7 to 2.38, just before the closing zero at
 * 2.4. A 23rd shiver would fall at 2.46, behind it.
 */
const shivers = Array.from({ length: 22 }, (_, index) => [0.7 + index * SHIVER, index % 2 ? 2.5 : -2.5]);

export default parcelLevel({
  words,
  place: [hall({ horizon: -330 }), picture('pedestal', pedestal(330, 150), { y: -455 })],
  thing: picture('thing', vase, { y: -404, width: 560, anchorY: 0 }),
  motion: { angle: { 0: 0, ...Object.fromEntries(shivers), 2.4: 0 } },
  sound: squeak,
  colour: colours.cool,
  rows: 6,
  columns: 5,
});
