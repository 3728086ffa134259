/*
 * Sets up a sorting game with two tanks of water: four things sink in the left one and four float
 * in the right one. The seats are bare points, as the tanks are already part of the place.
 */
import coin from 'noto:coin';
import gem from 'noto:gem-stone';
import ice from 'noto:ice';
import key from 'noto:key';
import ship from 'noto:passenger-ship';
import spoon from 'noto:spoon';
import melon from 'noto:watermelon';
import log from 'noto:wood';
import { sorting } from '../../component/card-sorting';
import { node, picture } from '../../engine';
import { bathroom } from '../../look';
import { tank } from './pictures';
import words from './words';

/** Half in the water, side by side. */
const FLOATING = -150;
const seatAt = (x: number, y: number) => node('seat', { x, y });

/**
 * The waves are at -282 + 270 - 136 = -148 in the scene, so seats at -150 put a thing's middle at
 * the water line. Moving the tanks means moving the seats. In their joy the sinking things leap 50
 * and drop back, while the floating ones rock and end level.
 */
export default sorting({
  words,
  size: 92,
  place: [
    bathroom({ horizon: -96, tiles: '#f9dcc9', floor: '#fff3ea', window: false, border: false }),
    picture('tank', tank, { x: -186, y: -282 }),
    picture('tank', tank, { x: 186, y: -282 }),
  ],
  left: {
    word: words.sinks,
    colour: '#9fc3ea',
    things: [coin, key, spoon, gem],
    seats: [seatAt(-262, -386), seatAt(-116, -386), seatAt(-248, -462), seatAt(-102, -462)],
    joy: {
      thing: {
        y: { 0: 0, 0.3: [50, 'quadOut'], 0.9: [0, 'bounceOut'] },
        angle: { 0: 0, 0.3: 20, 0.9: [-18, 'quadIn'] },
      },
    },
  },
  right: {
    word: words.floats,
    colour: '#b5f0e4',
    things: [ship, melon, ice, log],
    seats: [seatAt(69, FLOATING), seatAt(147, FLOATING), seatAt(225, FLOATING), seatAt(303, FLOATING)],
    joy: {
      thing: {
        y: { 0: 0, 0.3: [18, 'sineInOut'], 0.7: [-8, 'sineInOut'], 1.2: [10, 'sineInOut'] },
        angle: { 0: 0, 0.3: [9, 'sineInOut'], 0.8: [-9, 'sineInOut'], 1.2: [0, 'sineInOut'] },
      },
    },
  },
});
