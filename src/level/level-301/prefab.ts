/*
 * Sets nine pictures on a meadow for a matching puzzle about the times of day.
 */
import alarmClock from 'noto:alarm-clock';
import bed from 'noto:bed';
import bentoBox from 'noto:bento-box';
import crescentMoon from 'noto:crescent-moon';
import owl from 'noto:owl';
import rooster from 'noto:rooster';
import sun from 'noto:sun';
import sunglasses from 'noto:sunglasses';
import sunrise from 'noto:sunrise';
import { chainSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

/**
 * Each column is one time of day, from morning to night: sunrise, rooster and alarm clock belong
 * together, for example.
 */
export default chainSheet({
  words,
  ground: meadow({ horizon: 160 }),
  rows: [
    [sunrise, sun, crescentMoon],
    [rooster, bentoBox, owl],
    [alarmClock, sunglasses, bed],
  ],
});
