import { type Move, perform, swipe, tap, wait } from '../../engine';
import { Level1056, MATCH } from './level';

const next = [swipe('pile', { x: -160, y: 10 }), wait(0.7)];

/** Turns the cards until the one that fits lies on top. */
const find: Move = async (hands) => {
  const { nowArr } = hands.root.get(Level1056);
  for (let left = nowArr.indexOf(MATCH); left > 0; left--) await perform(hands, next);
};

export default {
  anyhow: 'a tap turns the pile, too',
  solve: [find, tap('confirm')],
  tempting: [tap('confirm'), wait(0.8), ...next, tap('confirm')],
};
