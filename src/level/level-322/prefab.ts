/*
 * Configures a three-row matching puzzle in a meadow, about things and what destroys them.
 */
import balloon from 'noto:balloon';
import candle from 'noto:candle';
import collision from 'noto:collision';
import dashingAway from 'noto:dashing-away';
import droplet from 'noto:droplet';
import pushpin from 'noto:pushpin';
import snowman from 'noto:snowman';
import sun from 'noto:sun';
import windFace from 'noto:wind-face';
import { chainSheet } from '../../component/line-matching';
import { meadow } from '../../look';
import words from './words';

/**
 * Columns run from victim through cause to remains: balloon, pushpin, bang; snowman, sun, droplet;
 * candle, wind, puff.
 */
export default chainSheet({
  words,
  ground: meadow({ horizon: 160, sky: '#ffe3c9' }),
  rows: [
    [balloon, snowman, candle],
    [pushpin, sun, windFace],
    [collision, droplet, dashingAway],
  ],
});
