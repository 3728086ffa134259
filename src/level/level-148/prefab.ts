/*
 * Sets up a sorting game on a hot beach: four things that melt go to plates on the left, four that
 * last go to towels on the right. Only the left side has a joy, in which the things melt away.
 */
import butter from 'noto:butter';
import cactus from 'noto:cactus';
import chocolate from 'noto:chocolate-bar';
import gem from 'noto:gem-stone';
import ice from 'noto:ice-cream';
import skate from 'noto:ice-skate';
import bear from 'noto:polar-bear';
import snowman from 'noto:snowman-without-snow';
import sun from 'noto:sun-with-face';
import { seat, sorting } from '../../component/card-sorting';
import { picture } from '../../engine';
import { beach, plate, puddle } from '../../look';
import { towel } from './pictures';
import words from './words';

/**
 * Places for the right side, mirrored for the left by turning the sign of x.
 */
const SEATS = [
  { x: 104, y: -150 },
  { x: 272, y: -150 },
  { x: 104, y: -400 },
  { x: 272, y: -400 },
];

/**
 * Flattening to 0.12 about the middle would lift a thing's foot off the plate, so it sinks by 52
 * with the same easing and time. The puddle spreads meanwhile, from 20 by 8 to 150 by 40.
 */
export default sorting({
  words,
  place: [
    beach({ horizon: 80, palm: false, cloudX: 110, sky: '#ffd9a3' }),
    picture('sun', sun, { x: 215, y: 262, width: 190 }),
  ],
  left: {
    word: words.melts,
    colour: '#ffc983',
    things: [ice, snowman, chocolate, butter],
    seats: SEATS.map(({ x, y }) => seat(plate(180), { x: -x, y }, 164, 58)),
    joy: {
      thing: {
        scaleY: { 0: 1, 1.1: [0.12, 'quadIn'] },
        y: { 0: 0, 1.1: [-52, 'quadIn'] },
      },
      under: {
        frame: { 0: puddle('#fff0d6') },
        active: { 0: true },
        width: { 0: 20, 1.2: 150 },
        height: { 0: 8, 1.2: 40 },
        y: { 0: -56 },
      },
    },
  },
  right: {
    word: words.lasts,
    colour: '#a8e6d8',
    things: [gem, bear, skate, cactus],
    seats: SEATS.map((place) => seat(towel, place, 160, 58)),
  },
});
