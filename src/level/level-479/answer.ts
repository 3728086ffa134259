import { drag, type Hands, tap, wait } from '../../engine';
import { Level_479 } from './level';

/** The wheel turns for as long as it likes; on the hint's picture it doesn't turn. */
const spun = async (hands: Hands) => {
  const rules = hands.root.getComponent(Level_479);
  if (rules) await hands.until(() => !rules.isSpinning);
};

const peel = drag('sticker', { on: 'sticker', x: 40, y: -190 });

export default {
  solve: [peel, wait(0.5), tap('spin'), spun],
  alsoWhileItTurns: [tap('spin'), wait(2.6), peel, spun],
  tempting: [tap('spin'), spun],
  wrongWithoutAnotherSpin: [tap('spin'), spun, peel, wait(3)],
};
