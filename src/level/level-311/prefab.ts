/*
 * Builds a chain level where pictures belong together by outline alone, not by use or kind.
 */
import banana from 'noto:banana';
import basketball from 'noto:basketball';
import boomerang from 'noto:boomerang';
import crescentMoon from 'noto:crescent-moon';
import doughnut from 'noto:doughnut';
import ringBuoy from 'noto:ring-buoy';
import sun from 'noto:sun';
import tangerine from 'noto:tangerine';
import wheel from 'noto:wheel';
import { chainSheet } from '../../component/line-matching';
import { space } from '../../look';
import words from './words';

/**
 * Index 0 collects rings, index 1 curved shapes and index 2 round ones, such as tangerine,
 * basketball and sun.
 */
export default chainSheet({
  words,
  ground: space(),
  rows: [
    [doughnut, banana, tangerine],
    [ringBuoy, boomerang, basketball],
    [wheel, crescentMoon, sun],
  ],
});
