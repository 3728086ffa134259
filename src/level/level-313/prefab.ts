/*
 * Builds a chain level about counting, where a digit leads to a vehicle with that many wheels and
 * then to a picture showing the same number.
 */
import autoRickshaw from 'noto:auto-rickshaw';
import automobile from 'noto:automobile';
import bicycle from 'noto:bicycle';
import digitFour from 'noto:digit-four';
import digitThree from 'noto:digit-three';
import digitTwo from 'noto:digit-two';
import eyes from 'noto:eyes';
import fourLeafClover from 'noto:four-leaf-clover';
import verticalTrafficLight from 'noto:vertical-traffic-light';
import { chainSheet } from '../../component/line-matching';
import { classroom } from '../../look';
import words from './words';

/**
 * Index 1 means three: the auto rickshaw's wheels, then the lamps of the traffic light.
 */
export default chainSheet({
  words,
  ground: classroom({ board: '#3f7f96' }),
  rows: [
    [digitTwo, digitThree, digitFour],
    [bicycle, autoRickshaw, automobile],
    [eyes, verticalTrafficLight, fourLeafClover],
  ],
});
