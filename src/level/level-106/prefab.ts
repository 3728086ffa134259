/*
 * Hands four pairs of opposites to the line matching sheet, such as a snail and a racing car, on a
 * meadow without trees that has its horizon at 110.
 */
import elephant from 'noto:elephant';
import fire from 'noto:fire';
import fullMoon from 'noto:full-moon';
import ice from 'noto:ice';
import mouse from 'noto:mouse';
import racingCar from 'noto:racing-car';
import snail from 'noto:snail';
import sun from 'noto:sun';
import { pairSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: meadow({ horizon: 110, trees: 'none' }),
  pairs: [
    [sun, fullMoon],
    [snail, racingCar],
    [fire, ice],
    [elephant, mouse],
  ],
});
