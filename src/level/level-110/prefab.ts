/*
 * Describes a line matching sheet of four things and their indispensable partners, and leaves the
 * building to `pairSheet`.
 */
import bowAndArrow from 'noto:bow-and-arrow';
import bullseye from 'noto:bullseye';
import key from 'noto:key';
import locked from 'noto:locked';
import sewingNeedle from 'noto:sewing-needle';
import thread from 'noto:thread';
import tooth from 'noto:tooth';
import toothbrush from 'noto:toothbrush';
import { pairSheet } from '../../component/line-matching';
import { hall } from '../../look';
import words from './words';

/**
 * In each pair the left entry comes first and its right partner second.
 */
export default pairSheet({
  words,
  ground: hall(),
  pairs: [
    [locked, key],
    [sewingNeedle, thread],
    [bowAndArrow, bullseye],
    [tooth, toothbrush],
  ],
});
