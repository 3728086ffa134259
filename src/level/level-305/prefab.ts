/*
 * Builds a matching level that joins an old object to the modern one doing the same job.
 */
import automobile from 'noto:automobile';
import candle from 'noto:candle';
import horse from 'noto:horse';
import laptop from 'noto:laptop';
import lightBulb from 'noto:light-bulb';
import mobilePhone from 'noto:mobile-phone';
import scroll from 'noto:scroll';
import telephone from 'noto:telephone';
import { pairSheet } from '../../component/line-matching';
import { room } from '../../look';
import words from './words';

/**
 * The old thing comes first in each pair, and the texts rely on it by speaking of left and right.
 */
export default pairSheet({
  words,
  ground: room({ window: 'none' }),
  pairs: [
    [telephone, mobilePhone],
    [candle, lightBulb],
    [scroll, laptop],
    [horse, automobile],
  ],
});
