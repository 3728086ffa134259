/*
 * Builds a chain level with three rows of three pictures, where a chain takes one picture from
 * each row and stays within one theme.
 */
import droplet from 'noto:droplet';
import fire from 'noto:fire';
import hotPepper from 'noto:hot-pepper';
import snowflake from 'noto:snowflake';
import snowman from 'noto:snowman';
import softIceCream from 'noto:soft-ice-cream';
import umbrella from 'noto:umbrella';
import volcano from 'noto:volcano';
import waterWave from 'noto:water-wave';
import { chainSheet } from '../../component/line-matching';
import { paper } from '../../look';
import words from './words';

/**
 * Pictures at the same index belong together: index 0 gives fire, hot pepper, volcano.
 */
export default chainSheet({
  words,
  ground: paper({ colour: '#e3f1ff' }),
  rows: [
    [fire, snowflake, droplet],
    [hotPepper, softIceCream, umbrella],
    [volcano, snowman, waterWave],
  ],
});
