/*
 * Turns to the second page and taps the tail there, while the tempting taps stay on the first
 * page.
 */
import { type Move, screen, swipe, tap, wait } from '../../engine';

/** One page goes, and the next one comes. */
const turnPage: Move = async (hands) => {
  await swipe({ x: 200, y: -100 }, { x: -320, y: 10 })(hands);
  // A turn to the left moves both pages by one screen width: page0 from 0 to minus the width,
  // page1 from the width to 0.
  const pages = [-screen.width, 0].map((x, page) => hands.changes(hands.find(`page${page}`), { x }));
  await Promise.all(pages);
};

export default {
  solve: [turnPage, wait(0.4), tap('tail')],
  tempting: [tap('cat'), wait(0.8), tap('head'), wait(0.8), tap('snake')],
};
