/*
 * Pins down pushes that must not win: 50 falls short of 100, the right is closed, and lifting has
 * no effect on a horizontal drag.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the boxes are pushed 50 aside': [shift('boxes', -50), 'not won'],
  'the boxes are pushed 130 to the right': [shift('boxes', 130), 'not won'],
  'the boxes are lifted by 130': [shift('boxes', 0, 130), 'not won'],
} satisfies Deeds;
