import { stroke, tap, wait } from '../../engine';

const play = stroke(
  ['wand', { x: 66, y: -250 }, { x: 66, y: -60 }, { x: 66, y: 140 }, { x: 150, y: -385 }],
  1.8,
);
/** Only past the two lower shelves. */
const playBelow = stroke(['wand', { x: 66, y: -250 }, { x: 66, y: -100 }, { x: 150, y: -385 }], 1.8);

export default {
  solve: [play, wait(0.5), tap('cat1')],
  tempting: [play, wait(0.5), tap('cat2')],
  /** One of them still sleeps. */
  wrongTooEarly: [playBelow, wait(0.5), tap('cat1')],
  wrongAsleep: [tap('cat0')],
};
