/*
 * Describes a line matching sheet that joins four incomplete things to the piece each one lacks,
 * set at night.
 */
import battery from 'noto:battery';
import birthdayCake from 'noto:birthday-cake';
import candle from 'noto:candle';
import carrot from 'noto:carrot';
import fishingPole from 'noto:fishing-pole';
import flashlight from 'noto:flashlight';
import snowmanWithoutSnow from 'noto:snowman-without-snow';
import worm from 'noto:worm';
import { pairSheet } from '../../component/line-matching';
import { night } from '../../look';
import words from './words';

/**
 * What is incomplete stands first, what it lacks second, as the prompt asks.
 */
export default pairSheet({
  words,
  ground: night({ moon: false }),
  pairs: [
    [snowmanWithoutSnow, carrot],
    [birthdayCake, candle],
    [fishingPole, worm],
    [flashlight, battery],
  ],
});
