/*
 * Describes a winter jigsaw: a snowy scene with a sky colour of its own and four figures, cut by
 * shards.
 */
import moon from 'noto:crescent-moon';
import penguin from 'noto:penguin';
import sled from 'noto:sled';
import snowmanWithoutSnow from 'noto:snowman-without-snow';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper, snow } from '../../look';
import words from './words';

/**
 * The sled spans x -75 to 55, the penguin -205 to -55 and the snowman 5 to 205, so both later
 * figures lie over the sled where they meet it.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#dbe9f2', pattern: 'dots' }),
  scene: [
    snow({ horizon: 50, sky: '#7fa8e0' }),
    picture('moon', moon, { x: -140, y: 150, width: 84 }),
    picture('sled', sled, { x: -10, y: -150, width: 130 }),
    picture('penguin', penguin, { x: -130, y: -60, width: 150 }),
    picture('snowman-without-snow', snowmanWithoutSnow, { x: 105, y: -30, width: 200 }),
  ],
  cut: shards([50, 12], [16, 40], [84, 40], [50, 48], [18, 84], [52, 86], [86, 84]),
});
