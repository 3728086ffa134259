import { type Move, perform, tap, wait } from '../../engine';
import { Level_206, OPTIONS, rightOptionIndex } from './level';

const next = [tap('right'), wait(0.6)];

/** Goes on from the row that is asked for, and from what is chosen there. */
const compose: Move = async (hands) => {
  const { currentChooseType, currentIndex } = hands.root.get(Level_206);
  const chosen = [...currentIndex];
  for (let row = currentChooseType; row < chosen.length; row++) {
    const steps = (chosen[row] - rightOptionIndex[row] + OPTIONS) % OPTIONS;
    for (let left = steps; left > 0; left--) await perform(hands, next);
    await perform(hands, [tap('confirm'), wait(1)]);
  }
};

export default {
  solve: [compose],
  tempting: [tap('left'), wait(0.6), tap('confirm'), wait(1)],
};
