/*
 * Wins by peeling the sticker off before the spin or during it. Spinning with the sticker on, or
 * peeling after the wheel has stopped, doesn't win.
 */
import { drag, type Hands, tap, wait } from '../../engine';
import { Level_479 } from './level';

/** The wheel turns for as long as it likes. */
const spun = async (hands: Hands) => {
  const rules = hands.root.get(Level_479);
  // A spin lasts 4 seconds and up to 2 more by chance, so the flag is asked instead of waiting a
  // fixed time.
  while (rules.isSpinning) await hands.wait(0.25);
};

/**
 * That is about 194 away, well past the 100 at which the sticker comes off.
 */
const peel = drag('sticker', { on: 'sticker', x: 40, y: -190 });

/**
 * 2.6 seconds are less than the shortest spin, so the sticker goes while the wheel still turns.
 */
export default {
  solve: [peel, wait(0.5), tap('spin'), spun],
  alsoWhileItTurns: [tap('spin'), wait(2.6), peel, spun],
  tempting: [tap('spin'), spun],
  wrongWithoutAnotherSpin: [tap('spin'), spun, peel, wait(3)],
};
