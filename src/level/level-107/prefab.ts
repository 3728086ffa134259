/*
 * Pairs four troubles with what helps against them and leaves the matching to the shared sheet.
 * The trouble comes first in each pair, as with the rain cloud and the umbrella, and the street
 * has no road.
 */
import adhesiveBandage from 'noto:adhesive-bandage';
import brokenHeart from 'noto:broken-heart';
import cloudWithRain from 'noto:cloud-with-rain';
import electricPlug from 'noto:electric-plug';
import flashlight from 'noto:flashlight';
import lowBattery from 'noto:low-battery';
import nightWithStars from 'noto:night-with-stars';
import umbrella from 'noto:umbrella';
import { pairSheet } from '../../component/line-matching';
import { street } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: street({ road: false, storeys: 1 }),
  pairs: [
    [cloudWithRain, umbrella],
    [lowBattery, electricPlug],
    [brokenHeart, adhesiveBandage],
    [nightWithStars, flashlight],
  ],
});
