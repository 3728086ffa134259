/*
 * Sets up a sorting game: four things that fly go to clouds on the left, four that don't go to a
 * cliff on the right. The shared sorting component runs it; only the things, seats, words and
 * small animations are given here.
 */
import balloon from 'noto:balloon';
import bat from 'noto:bat';
import dodo from 'noto:dodo';
import frog from 'noto:frog';
import kangaroo from 'noto:kangaroo';
import ladybird from 'noto:lady-beetle';
import penguin from 'noto:penguin';
import rocket from 'noto:rocket';
import { seat, sorting } from '../../component/card-sorting';
import { hops } from '../../component/cheer';
import { picture } from '../../engine';
import { cloud } from '../../look';
import { air, cliff, patch } from './pictures';
import words from './words';

/**
 * The right seats follow the cliff: its ledges are 330 - 66 = 264 apart, and so are the rows, from
 * -130 to -394. Move one and the other must follow. In their joy the flyers end 32 above their
 * seats.
 */
export default sorting({
  words,
  place: [air, picture('cliff', cliff, { x: 190, y: -1000, anchorY: 0 })],
  left: {
    word: words.flies,
    colour: '#ffffff',
    things: [bat, ladybird, balloon, rocket],
    seats: [
      seat(cloud(), { x: -278, y: -120 }, 170, 62),
      seat(cloud(), { x: -100, y: -190 }, 170, 62),
      seat(cloud(), { x: -280, y: -350 }, 170, 62),
      seat(cloud(), { x: -104, y: -430 }, 170, 62),
    ],
    joy: { thing: { y: { 0: 0, 0.4: [40, 'quadOut'], 0.8: [12, 'sineInOut'], 1.2: [32, 'sineInOut'] } } },
  },
  right: {
    word: words.stays,
    colour: '#d9f2a8',
    things: [penguin, dodo, kangaroo, frog],
    seats: [
      seat(patch, { x: 122, y: -130 }, 140, 60),
      seat(patch, { x: 284, y: -112 }, 140, 60),
      seat(patch, { x: 108, y: -394 }, 140, 60),
      seat(patch, { x: 280, y: -376 }, 140, 60),
    ],
    /** They do their best. */
    joy: {
      thing: {
        y: hops(0, 34),
      },
    },
  },
});
