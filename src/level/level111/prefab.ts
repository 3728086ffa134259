/*
 * A line-matching sheet of three festivals: Halloween, Christmas and the Mid-Autumn Festival, with
 * three pictures for each.
 */
import candy from 'noto:candy';
import christmasTree from 'noto:christmas-tree';
import fullMoon from 'noto:full-moon';
import ghost from 'noto:ghost';
import jackOLantern from 'noto:jack-o-lantern';
import moonCake from 'noto:moon-cake';
import rabbit from 'noto:rabbit';
import sled from 'noto:sled';
import wrappedGift from 'noto:wrapped-gift';
import { chainSheet } from '../../component/line-matching';
import { night } from '../../look';
import words from './words';

/**
 * The ground is asked for without a moon, so the full moon among the pictures is the one to match.
 */
export default chainSheet({
  words,
  ground: night({ moon: false }),
  rows: [
    [jackOLantern, christmasTree, moonCake],
    [ghost, wrappedGift, fullMoon],
    [candy, sled, rabbit],
  ],
});
