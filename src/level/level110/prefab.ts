/*
 * A line-matching sheet about the weather: snow, sun and rain, each with something to wear or
 * carry and somebody to meet.
 */
import cloudWithRain from 'noto:cloud-with-rain';
import crab from 'noto:crab';
import scarf from 'noto:scarf';
import snail from 'noto:snail';
import snowflake from 'noto:snowflake';
import snowman from 'noto:snowman';
import sun from 'noto:sun';
import sunglasses from 'noto:sunglasses';
import umbrella from 'noto:umbrella';
import { chainSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

/**
 * A column is one kind of weather, so scarf and snowman stand under the snowflake.
 */
export default chainSheet({
  words,
  ground: meadow({ horizon: 160 }),
  rows: [
    [snowflake, sun, cloudWithRain],
    [scarf, sunglasses, umbrella],
    [snowman, crab, snail],
  ],
});
