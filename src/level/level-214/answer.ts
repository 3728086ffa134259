/*
 * Plays the level by hand: `solve` clears the six cups, oils, then wipes, while `tempting` takes
 * the towel before the oil.
 */
import { type Move, rub, tap } from '../../engine';

const cups = [0, 1, 2, 3, 4, 5].map(
  (index): Move =>
    async (hands) => {
      await tap(`cup${index}`)(hands);
      await hands.changes(hands.find(`cup${index}`), { opacity: 0 });
    },
);

export default {
  solve: [...cups, rub('oil-revealed', 'bottle'), rub('wipe-revealed', 'towel')],
  tempting: [...cups, rub('oil-revealed', 'towel')],
};
