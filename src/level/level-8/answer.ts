import { type Move, tap } from '../../engine';
import type { Level_8 } from './level';

/** Sends the beam to the eyes in the dark, and waits until the saucer has its find, or at least lifts it. */
const fetch =
  (index: number, isHasty = false): Move =>
  async (hands) => {
    const rules = hands.root.getComponent('kvorm_qev_level-8') as Level_8;
    await tap(hands.root.toLocal(hands.find(`eyes${index}`).worldPosition))(hands);
    await hands.until(
      () => rules.stepIndex > index || (isHasty && rules.stepIndex === index && rules.isBusy),
    );
  };

export default {
  undecided: 'the beam is on its way, and follows a further tap',
  solve: [0, 1, 2, 3].map((index) => fetch(index)),
  also: [0, 1, 2, 3].map((index) => fetch(index, true)),
  /** Where nobody is. */
  tempting: [tap({ x: 250, y: -500 }), tap({ x: -250, y: 60 })],
};
