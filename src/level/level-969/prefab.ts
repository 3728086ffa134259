/*
 * Describes a jigsaw of a rocket in space, cut by shards, and sets rNum besides the usual options.
 */
import alien from 'noto:alien';
import ringedPlanet from 'noto:ringed-planet';
import rocket from 'noto:rocket';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper, space } from '../../look';
import words from './words';

/**
 * The rocket spans x -90 to 130 and the planet -180 to -60. The planet is listed later, so it lies
 * in front where they meet.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#d8d6f0', pattern: 'dots' }),
  scene: [
    space(),
    picture('rocket', rocket, { x: 20, y: 10, width: 220 }),
    picture('ringed-planet', ringedPlanet, { x: -120, y: 120, width: 120 }),
    picture('alien', alien, { x: 120, y: -130, width: 100 }),
  ],
  cut: shards([14, 26], [18, 84], [16, 59], [25, 80], [59, 67], [38, 74], [73, 70]),
  rNum: 240,
});
